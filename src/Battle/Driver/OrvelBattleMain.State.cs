using System.Numerics;
using Orvel.Game;
using R3;

namespace Orvel.InGame;

/// <summary>What everybody in the battle reads and writes: the state of the turn and the battle.</summary>
public abstract partial class OrvelBattleMain
{
    public const int TURNACTORNUM_NOT_INIT = -1;
    public const int TURNACTORNUM_SOLO = 1;

    private readonly Subject<Unit> onBlockGeneratedSubject = new();

    public GameMode CurrentGameMode { get; set; } = GameMode.Solo;
    public ActorNumber MineActorNumber { get; set; }
    public DefineEtc.PhaseType CurrentPhase { get; set; }

    /// <summary>Completed turns.</summary>
    public int TurnCount { get; set; }
    public int ContinueCount { get; set; }

    /// <summary>Whose turn it is; -1 until the first block is handed out.</summary>
    public int TurnActorNetworkNumber { get; set; } = TURNACTORNUM_NOT_INIT;

    /// <summary>The start-up is done.</summary>
    public bool initFinished { get; set; }

    /// <summary>The opening sweep runs; neither logic nor physics does.</summary>
    public bool IsStartDirecting { get; set; }

    /// <summary>The figures may show themselves in the opening.</summary>
    public bool IsDisplayCharaStartDirecting { get; set; }

    /// <summary>Won, lost or given up.</summary>
    public bool isSettled { get; private set; }
    public bool isGiveupSelectedByMenu { get; set; }
    public bool isPausedByConnection { get; set; }

    public bool IsMatchOpponentOrvel { get; set; }
    public bool isMatchAIMode { get; set; }
    public bool isAIPlayer { get; set; }

    /// <summary>Where this structure stands; only in versus not at the origin.</summary>
    public Vector2 AddgeneOrvelObjectPosition { get; set; }

    /// <summary>Top of the structure after the last settle, and the highest ever.</summary>
    public float stabledNowBlockY { get; private set; } = float.MinValue;
    public float stabledMaxBlockY { get; private set; } = float.MinValue;

    public bool isGoalTurn { get; set; }
    public bool isGoalTurnForAttack { get; set; }
    public bool isBlockFallTurn { get; set; }
    public bool isWarningFallBlock { get; set; }
    public bool isFieldResetTurn { get; set; }
    public bool isContinuedTurn { get; set; }
    public bool isChallengeQuest { get; private set; }

    /// <summary>Always false: no battle is of these kinds.</summary>
    public bool isAttackLineNone => false;
    public bool isTimeAttackMode => false;
    public bool isEndlessMode => false;
    public bool isPuzzleMode => false;

    /// <summary>Always false: no battle only simulates, or shows what another player does.</summary>
    public bool isPhysicsSim => false;
    public bool isMultiShare => false;
    public bool IsMatchReplayOrvel => false;

    /// <summary>A follow of the camera runs.</summary>
    public bool isCameraMove { get; set; }

    /// <summary>Waits for shows that several things may give at once.</summary>
    public Holds DamageDealtHolds { get; } = new();
    public Holds BuffIconUpdateHolds { get; } = new();

    public bool isWaitingForDamageDealt => DamageDealtHolds.IsHeld;
    public bool isWaitingForBuffIconUpdate => BuffIconUpdateHolds.IsHeld;

    public bool TrickPointEffectPlaying { get; set; }

    /// <summary>The enemy that the player aims at, and the one that a skill has hit last; -1 for none.</summary>
    public int targetedEnemy { get; set; } = -1;
    public int m_SkillAttackTarget { get; set; }

    public int TotalDamage { get; private set; }
    public int GiveDamageTotalOneTurn { get; set; }
    public int GiveDamageMax { get; private set; }

    /// <summary>Damage varies a little.</summary>
    public bool isDamageCalcRandom { get; set; } = true;

    public bool isTutorialFocusSkill { get; private set; }
    public bool isTutorialTimeStop { get; set; }

    /// <summary>A new block hangs ready for the player.</summary>
    public Observable<Unit> OnBlockGeneratedObservable => onBlockGeneratedSubject;

    /// <summary>After each settle: the height in meters, and the top's place.</summary>
    public event Action<int, float>? OnOrvelHeightChangeEvent;
    public event Action? OnSettledEvent;

    /// <summary>What each strike, and whatever else a skill does, has taken from the enemies.</summary>
    public event Action<int>? OnDamageDealtEvent;

    public bool isSoloGame => CurrentGameMode == GameMode.Solo;
    public bool isMatchMode => CurrentGameMode == GameMode.Match;
    public bool IsCoop => CurrentGameMode == GameMode.Coop;
    public bool IsSoloOrCoop => isSoloGame || IsCoop;

    public int GetTurnActor() => TurnActorNetworkNumber == TURNACTORNUM_NOT_INIT ? TURNACTORNUM_SOLO : TurnActorNetworkNumber;

    public bool isTurnUpdate() => isFieldResetTurn || TurnActorNetworkNumber != TURNACTORNUM_NOT_INIT;

    /// <summary>Disturbances hide while a skill or the structure is shown.</summary>
    public bool isDisturbHideMode() => isOrvelViewMode || playerActionController.isSkillPlaying;

    /// <summary>Only with a block in hand skills and support can be called, one after the other; who has fallen gets none any more.</summary>
    public bool HoldsBlock => blockController.MovableOrvelObject != null && !playerActionController.isSkillPlaying && PartyMembersManagerObj.GetNowHP() > 0;

    /// <summary>A block hangs ready and has not been dropped.</summary>
    public bool CheckFallPosSetting() => blockController is { IsGene: true, IsFallStart: false, isFall: false };

    public bool isTutorial() => InGameTutorialManagerObj.isTutorial();

    public bool isTutorialAutoMode() => InGameTutorialManagerObj.isTutorialStep_Battle2_AutoFall();

    public void SetPhase(DefineEtc.PhaseType phase) => CurrentPhase = phase;

    /// <summary>Decides the battle, or opens it again for a continue.</summary>
    public void SetSettled(bool set)
    {
        if (isSettled && set)
            return;
        isSettled = set;
        uiController.SetFastMode(false);
        if (set)
            OnSettledEvent?.Invoke();
    }

    /// <summary>Only the skill buttons take touches.</summary>
    public void SetTutorialFocusSkill(bool isON) => isTutorialFocusSkill = isON;

    public void GiveDamageOneTurnReset() => GiveDamageTotalOneTurn = 0;

    public void AddGiveDamageOneTurn(int damage) => GiveDamageTotalOneTurn += damage;

    public void SetGiveDamageMax() => GiveDamageMax = Math.Max(GiveDamageMax, GiveDamageTotalOneTurn);
}
