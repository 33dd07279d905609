using System.Globalization;
using Orvel.Engine;
using Orvel.Game;
using CharacterCardData = Orvel.OutGame.CharacterCard.CharacterCardData;

namespace Orvel.OutGame;

/// <summary>All places of the skill board and the wires between them. What can be opened pulses.</summary>
public sealed class SkillBoardManager : Component
{
    private const float PulseSeconds = 0.5f, LeastGlow = 0.25f;

    /// <summary>Between two pieces that open one after the other; a long way does not take longer than a short one for ever.</summary>
    private const float PieceSeconds = 0.35f, MostSeconds = 2;

    private readonly Dictionary<int, PieceIcon> m_posPiece = [];
    private readonly Dictionary<(int Start, int End), SkillBoardWire> m_wires = [];

    /// <param name="tap">Called with the position of a piece.</param>
    public void SetUp(Action<int> tap)
    {
        foreach (var icon in this.AllBelow<PieceIcon>())
            m_posPiece[PositionOf(icon.Object.Name)] = icon;
        foreach (var (position, icon) in m_posPiece)
            (icon as SkillIcon)?.SetTapEvent(() => tap(position));
        foreach (var wire in this.AllBelow<SkillBoardWire>())
            if (wire.Object.Name.Split('_') is [var start, var end])
                m_wires[(PositionOf(start), PositionOf(end))] = wire;
        Image[] glows = [.. m_posPiece.Values.OfType<SkillIcon>().Select(static icon => icon.ReleaseGlow), .. m_wires.Values.Select(static wire => wire.GlowWire)];
        Tween.Number(Object, LeastGlow, 1, PulseSeconds, share =>
        {
            foreach (var glow in glows)
                glow.Color = glow.Color.WithAlpha(share);
        }).Loop(toAndFro: true);
    }

    public void SetStatus(BoardStatus board, CharacterCardData character)
    {
        foreach (var (position, icon) in m_posPiece)
            Show(board.Pieces[position], icon, character);
    }

    /// <summary>Lights up what has been opened, piece after piece; then all of the board is as it is now.</summary>
    /// <param name="follow">Called with each piece before it lights up.</param>
    public async Task PlayUnlockEffect(SkillPieceData[] opened, BoardStatus board, CharacterCardData character, Action<SceneObject> follow)
    {
        var pause = MathF.Min(PieceSeconds, MostSeconds / opened.Length);
        foreach (var position in opened.Select(static piece => piece.Position))
        {
            follow(m_posPiece[position].Object);
            Show(board.Pieces[position], m_posPiece[position], character);
            (m_posPiece[position] as SkillIcon)?.PlayUnlockAnimation();
            AudioManager.InstanceOrNone?.Play(DefineAudio.GetSEFileName(board.Pieces[position].Skill.IsSkillOrAbility ? DefineAudio.SE_ID.Se_out_skillslot : DefineAudio.SE_ID.Cmn_Reward_Get));
            await Delay.Seconds(pause, EndToken);
        }
        SetStatus(board, character);
    }

    public void HideGrowEffects()
    {
        foreach (var icon in m_posPiece.Values.OfType<SkillIcon>())
            icon.SetGlowEffectInactive();
    }

    private void Show(SkillPieceData piece, PieceIcon icon, CharacterCardData character)
    {
        icon.SetView(piece, character);
        foreach (var (premise, state) in piece.Premises)
            m_wires[(premise, piece.Position)].CurrentState = state;
    }

    private static int PositionOf(string name) => int.Parse(name.AsSpan().TrimStart("pw"), CultureInfo.InvariantCulture);
}
