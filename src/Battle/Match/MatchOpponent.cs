using Orvel.Game;
using Orvel.Messages;

namespace Orvel.InGame;

/// <summary>What the other side has told of itself.</summary>
public sealed class MatchOpponent
{
    /// <summary>0 until its battle has loaded.</summary>
    public int Seed { get; private set; }

    public ShareGameData_MatchPlayStatus Status { get; private set; } = new(1, 1, [], []);

    /// <summary>None while its party stands.</summary>
    public ShareGameData_MatchPlayGameOverData? Fall { get; private set; }

    /// <summary>None before the match is over for it.</summary>
    public InGameLog? Figures { get; private set; }

    /// <summary>What is known of its deeds, though it may be gone.</summary>
    public InGameLog Summary => Figures ?? new InGameLog(
        max_height: Status.maxHeight, max_trick: Status.trickPoint, max_combo: Status.combo, max_block: Status.blocks, total_damage: Status.damage, use_skills: []);

    /// <summary>It has told the server how the match ended.</summary>
    public bool IsMatchReported { get; private set; }

    /// <summary>The other side has said something new.</summary>
    public event Action? Changed;

    internal void Follow(MatchRecord record)
    {
        switch (record)
        {
            case ShareGameData_PlayerInfo info:
                Seed = info.seed;
                break;
            case ShareGameData_MatchPlayStatus { maxHp: > 0, takenDamageRates: not null, disturbances: not null } status:
                Status = status;
                break;
            case ShareGameData_MatchPlayGameOverData fall:
                Fall = fall;
                break;
            case ShareGameData_History history:
                Figures = PeerMessage.Read<InGameLog>(history.inGameLog) ?? Summary;
                break;
            case ShareGameData_MatchLogResult:
                IsMatchReported = true;
                break;
        }
        Changed?.Invoke();
    }
}
