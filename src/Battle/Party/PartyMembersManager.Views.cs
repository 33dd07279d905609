namespace Orvel.InGame;

/// <summary>What all members show together.</summary>
public sealed partial class PartyMembersManager
{
    private const float ClearMotionStep = 0.1f, TrickAddStep = 0.084f;

    public CharaAbilityOccurredViewManager AbilityOccurredViewManagerObj { get; set; } = null!;

    public bool isSkillButtonDown() => partyCharas.Exists(static x => x.isSkillButtonDown);

    public void skillButtonDownReflesh()
    {
        foreach (var member in partyCharas)
            member.skillButtonDownReflesh();
    }

    /// <summary>A skill's gauge still moves, so its charge cannot be read yet.</summary>
    public bool isSPGaugeMove() => partyCharas.Exists(static x => x.isSPGaugeMove());

    public void UpdateSpecialAttackViewStart()
    {
        foreach (var member in partyCharas)
            member.ShowSkillCharge();
    }

    public void UpdateMultiActive(bool active)
    {
        foreach (var member in partyCharas)
            member.UpdateMultiActive(active);
    }

    public void UpdateBuffIconViewAll()
    {
        foreach (var member in partyCharas)
            member.UpdateBuffIconView();
    }

    public void ShowEffectAll(CharacterEffect effect)
    {
        foreach (var member in partyCharas)
            member.ShowEffect(effect);
    }

    /// <summary>The battle is won: everybody jumps for joy, one after the other, also whoever has only watched its end.</summary>
    public void StartClearMotion()
    {
        UpdateMultiActive(true);
        for (var i = 0; i < partyCharas.Count; i++)
            partyCharas[i].StartClearMotion(ClearMotionStep * i);
    }

    public void StartTrickAddAnimation()
    {
        for (var i = 0; i < partyCharas.Count; i++)
            partyCharas[i].StartTrickAddAnimation(TrickAddStep * i);
    }
}
