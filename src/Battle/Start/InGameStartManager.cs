/*
 * Directs the opening of a battle as coroutines and shows the banner between waves.
 * SetStartDirecting waits for loading and, outside match mode, moves camera, party and displays to
 * their starting state. StartDirectingASync then runs the camera's descent beside the timed
 * entrances, and its finally block calls Begin, which sets the final state whatever was reached
 * before. Boss and party voices are chosen at the end of the opening and at each new wave.
 */
using System.Collections;
using System.Numerics;
using Orvel.Engine;
using Orvel.Game;

namespace Orvel.InGame;

/// <summary>
/// Opens a battle: from high above the camera sinks to the ground, the party takes its places, and the displays come. It also
/// announces the waves.
/// </summary>
public sealed class InGameStartManager : Component
{
    private const float CAMERA_TOP_HEIGHT = 41, MAX_SIZE = 1.9f, MOVE_TIME = 2.2f;
    /// <summary>
    /// Together 2.2 seconds, the same as MOVE_TIME, so the announcement falls at about the end of
    /// the descent.
    /// </summary>
    private const float WAIT_TIME_DISP_GROUND = 1.2f, WAIT_TIME_BATTLE_START_TEXT = 1;
    private const float WAIT_NEXT_CHARA = 0.15f, WAIT_DISPLAY_SKILL_COUNT = 0.16f, CharaTime = 0.25f, BLUR_TIME = 0.5f;
    /// <summary>
    /// Each appearance of a boss has its voice 10 numbers further on: appearance 2 plays BossVoice
    /// + 20.
    /// </summary>
    private const int BossVoice = DefineAudio.VOICE_ID_QUESTBATTLE_BOSS_APPEAR_COUNT1, BossVoiceStep = 10;

    private readonly SceneObject _startBanner = null!;
    private readonly ClipPlayer _waveBanner = null!;
    private readonly WaveUIView _waveNumbers = null!;

    /// <summary>
    /// The camera's resting place, stored by TakeBeginning; Sink and Begin steer back to it.
    /// </summary>
    private Vector2 _home;

    public OrvelBattleMain m_BattleObj { get; set; } = null!;

    private EnemysManager Enemies => m_BattleObj.EnemysManagerObj;

    private PartyMembersManager Party => m_BattleObj.PartyMembersManagerObj;

    private CameraEffectManager Displays => m_BattleObj.CameraMoveObj.m_EffectCameraMng;

    public void UpdateWaveProgressNum(int now, int max) => _waveNumbers.UpdateWaveUIView(now, max);

    /// <summary>Waits for what the opening shows, and brings everything to where it begins.</summary>
    public IEnumerator SetStartDirecting(bool isMatchMode)
    {
        // The opening would otherwise play behind the loading fade, or without enemies or
        // background.
        while (FadeManager.InstanceOrNone is { IsFadeOut_Loading: true } || !Enemies.isEnemysLoaded || !m_BattleObj.BG2DsManagerObj.loadedData)
            yield return null;
        if (!isMatchMode)
            TakeBeginning();
        // Set last, after everything has its starting place; from here on BeginnerSupportUI leaves
        // with a clip instead of vanishing.
        m_BattleObj.initFinished = true;
    }

    /// <summary>Whatever goes wrong on the way, the battle begins.</summary>
    public IEnumerator StartDirectingASync()
    {
        try
        {
            if (!m_BattleObj.IsMatchOpponentOrvel)
                FadeManager.InstanceOrNone?.WhiteFadeOut(1);
            // Started without yielding, so the descent runs while the party and footer appear;
            // `yield return sweep` below waits for the rest of it.
            var sweep = Start(Sink());
            yield return Wait.Seconds(WAIT_TIME_DISP_GROUND);
            Party.Object.IsOn = true;
            Displays.SlideInFooter();
            yield return Wait.Seconds(WAIT_TIME_BATTLE_START_TEXT);
            Announce();
            yield return sweep;
            // Not waited for: the blur changes while the members already appear.
            Tween.Run(Object, BLUR_TIME, m_BattleObj.BG2DsManagerObj.SetBlurFade);
            m_BattleObj.IsDisplayCharaStartDirecting = true;
            yield return ShowParty();
            yield return Wait.Seconds(WAIT_DISPLAY_SKILL_COUNT);
            ShowGauges();
        }
        finally
        {
            // The finally block also runs when the opening breaks off, perhaps because this
            // component is gone; then there is nothing left to set.
            if (this.IsAlive())
                Begin();
        }
    }

    /// <param name="now">The new wave, counted from 1.</param>
    public IEnumerator StartWaveProgressAnimation(int now, int max)
    {
        // The boss lookup uses the new wave's number, and the voice starts before the sound and
        // the banner.
        if (Enemies.getBossDataByWaveCount(now) is { } boss)
            SpeakOfBoss(boss.chara_id, boss.appearance_num);
        m_BattleObj.PlaySEMain(DefineAudio.ASSETNAME_SE_WAVE_NEXT);
        UpdateWaveProgressNum(now, max);
        _waveBanner.Object.IsOn = true;
        _waveBanner.Play("DisplayWave");
        // Holds the caller until the clip is over, so what it does next does not overlap the
        // banner.
        while (_waveBanner.IsPlaying)
            yield return null;
        _waveBanner.Object.IsOn = false;
    }

    private void TakeBeginning()
    {
        // Read first, since the camera is moved away a few lines below.
        _home = m_BattleObj.mainCameraPositionBase;
        Enemies.SetUI(false);
        m_BattleObj.LineManagerObj.SetDistanceCameraToLine();
        m_BattleObj.LineManagerObj.UnvisibleLine(false);
        // Only the height changes; the sideways position is already the final one.
        m_BattleObj.CameraMoveObj.SetCameraPositionALL(_home with { Y = CAMERA_TOP_HEIGHT });
        m_BattleObj.BG2DsManagerObj.Nearness = MAX_SIZE;
        Party.Object.IsOn = Party.hpPosition.IsOn = false;
        Displays.GameStart_UI_OUT();
        m_BattleObj.uiController.ViewOnOff_Etc(false);
        // Members and their skill counters are shrunk to nothing here; ShowParty and ShowGauges
        // let them grow again.
        foreach (var member in Party.partyCharas)
            member.Object.Scale = member.SkillCountBaseObject.Scale = Vector2.Zero;
    }

    private IEnumerator Sink()
    {
        // Stops before a share of 1 is reached, so the last small step to the exact place is left
        // to Begin. Halfway, at 1.1 seconds, the share is 0.5 and Nearness 1.45.
        for (var time = 0f; time < MOVE_TIME; time += Clock.FrameTime)
        {
            var share = Ease.InOutCubic.At(time / MOVE_TIME);
            m_BattleObj.CameraMoveObj.SetCameraPositionALL(_home with { Y = float.Lerp(CAMERA_TOP_HEIGHT, _home.Y, share) });
            m_BattleObj.BG2DsManagerObj.Nearness = float.Lerp(MAX_SIZE, 1, share);
            yield return null;
        }
    }

    private void Announce()
    {
        m_BattleObj.PlaySEMain(DefineAudio.ASSETNAME_SE_QUESTSTART);
        // A battle that opens with a boss shows the boss's appearance in place of the start
        // banner.
        if (Enemies.isBossWave())
            Enemies.FirstWaveStartBossAppear();
        else
            _startBanner.IsOn = true;
    }

    private IEnumerator ShowParty()
    {
        foreach (var member in Party.partyCharas)
        {
            // Growing takes 0.25 seconds but the next member follows after 0.15, so the movements
            // overlap.
            Tween.Scale(member.Object, Vector2.One, CharaTime).With(Ease.OutBack);
            yield return Wait.Seconds(WAIT_NEXT_CHARA);
        }
    }

    /// <summary>What the party can bear, and how far its skills are.</summary>
    private void ShowGauges()
    {
        Party.hpPosition.IsOn = true;
        // Full height but no width, so the hit point display unfolds sideways.
        Party.hpPosition.Scale = new Vector2(0, 1);
        Tween.Scale(Party.hpPosition, Vector2.One, CharaTime).With(Ease.OutCubic);
        foreach (var member in Party.partyCharas)
            Tween.Scale(member.SkillCountBaseObject, Vector2.One, CharaTime).With(Ease.OutBack);
    }

    private void Begin()
    {
        // Everything the opening animates is set here to its end value, so a battle whose opening
        // broke off halfway looks the same as one that played through. A new animated value needs
        // its end value here too.
        _startBanner.IsOn = false;
        m_BattleObj.CameraMoveObj.SetCameraPositionALL(_home);
        m_BattleObj.CameraMoveObj.SetInitMainCamTrans(m_BattleObj.mainCamera.Size);
        m_BattleObj.BG2DsManagerObj.Nearness = 1;
        Party.Object.IsOn = Party.hpPosition.IsOn = true;
        foreach (var member in Party.partyCharas)
            member.Object.Scale = member.SkillCountBaseObject.Scale = Vector2.One;
        m_BattleObj.LineManagerObj.VisibleLine();
        if (!Enemies.isBossWave())
            Enemies.InitUpdatePosition();
        Displays.GameStart_UI_IN();
        // Cleared before the tutorial's early return, so the opening also counts as over when
        // lessons follow.
        m_BattleObj.IsStartDirecting = false;
        if (m_BattleObj.InGameTutorialManagerObj.HasLessons)
            return; // Whoever explains speaks now.
        // A first wave with a boss brings the boss's line; otherwise the party speaks, but not in
        // match mode.
        if (Enemies.isBossWave())
            SpeakOfBoss(Enemies.BossVoiceCharaID, Enemies.BossVoiceAppearCount);
        else if (!m_BattleObj.isMatchMode)
            SpeakForParty(3000, 3010);
    }

    /// <summary>A boss with a voice speaks for itself, before another one somebody of the party finds words.</summary>
    private void SpeakOfBoss(int character, int appearance)
    {
        // Character 0 stands for a boss without a voice.
        if (character != 0)
            m_BattleObj.PlayVoiceMain(character, BossVoice + BossVoiceStep * appearance);
        else
            SpeakForParty(3020, 3030);
    }

    private void SpeakForParty(int even, int odd)
    {
        // The parity of one random number picks the line: 7 gives `odd`, 8 gives `even`.
        var isOdd = m_BattleObj.RandamRangeForMultiInt(0, 10000, 0) % 2 == 1;
        m_BattleObj.PlayVoiceMain(m_BattleObj.GetPartyRandomGraID(0), isOdd ? odd : even);
    }
}
