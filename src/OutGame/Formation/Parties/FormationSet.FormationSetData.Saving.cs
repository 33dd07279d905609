/*
 * Turns edited parties back into server records and gathers those to be sent. Each saved record is
 * paired with the edited party of the same number and kind, then compared with it. Changed records
 * go into the request, or all of them when forced.
 */
using Orvel.Engine;
using Orvel.Messages;

namespace Orvel.OutGame;

public sealed partial class FormationSet
{
    public sealed partial class FormationSetData
    {
        /// <returns>The server's own record when the party has not changed.</returns>
        public static PlayerFormation ToSaverPlayerFormation(PlayerFormation before, FormationSetData after, out bool isChanged)
        {
            ArgumentNullException.ThrowIfNull(before);
            ArgumentNullException.ThrowIfNull(after);
            // The party enumerates its places as server records, so the comparison runs place by
            // place; a saved list of another length counts as changed.
            isChanged = before.party_name != after.formationName || !before.characters.SequenceEqual(after);
            return isChanged ? before with { party_name = after.formationName, characters = [.. after] } : before;
        }

        /// <param name="force">Takes in what has not changed.</param>
        public static SaveFormationRequest ToSaverSaveFormationRequest(
            IEnumerable<PlayerFormation> before, IReadOnlyList<FormationSetData> after, bool force, out bool isChanged)
        {
            isChanged = false;
            var request = new ValueList<PlayerFormation>();
            foreach (var saved in before)
            {
                // A saved record without an edited party is sent on as it is, and does not count
                // as a change.
                if (after.FirstOrDefault(x => (x.formationNo, x.formationKind) == (saved.formation_number, saved.game_type)) is not { } edited)
                {
                    Log.Error($"{saved}");
                    request.Add(saved);
                    continue;
                }
                var formation = ToSaverPlayerFormation(saved, edited, out var hasChanged);
                // Tells of real changes only: a forced request can be full while this stays false.
                isChanged |= hasChanged;
                if (force || hasChanged)
                    request.Add(formation);
            }
            return new(request);
        }
    }
}
