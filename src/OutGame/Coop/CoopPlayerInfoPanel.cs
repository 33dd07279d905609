using Orvel.Engine;
using Orvel.Game;

namespace Orvel.OutGame;

/// <summary>Somebody in the room: who he is, whether he is ready, and his party.</summary>
public sealed class CoopPlayerInfoPanel : Component
{
    private readonly Label playerNameText = null!;
    private readonly Image titleImage = null!;
    private readonly SceneObject hostFrameObj = null!;
    private readonly SceneObject? guestFrameObj, readyStateText, guestKickButton;

    /// <summary>Other players show their party when they are ready.</summary>
    private readonly SceneObject? characterCardsObj, characterCardsBlackObj;

    private readonly List<CharacterCard> characterCards = [];
    private readonly Image _number = null!;
    private readonly FriendMark? _friendship;

    private RoomPlayer? _player;

    /// <summary>Told when the host wants this player to leave.</summary>
    public event Action<RoomPlayer>? Kicked;

    public void OnKick()
    {
        if (_player is { } player)
            Kicked?.Invoke(player);
    }

    /// <param name="seat">His number and colour, which he keeps until the prizes.</param>
    /// <param name="canKick">This client may send the player away.</param>
    public void SetData(RoomPlayer player, int seat, bool canKick)
    {
        _player = player;
        this.Get<Image>()!.Sprite = Resources.Sprites.Find($"ui2_member_{seat + 1}");
        _number.Sprite = Resources.Sprites.Find($"icon_player_{seat + 1}");
        playerNameText.Text = player.GetUserName().AsPlain();
        _friendship?.SetPlayer(player.GetPlayerKey()).Forget(this);
        titleImage.Sprite = Resources.Sprites.Find(DefineTexture.PLAYER_TITLE_SPRITE_NAME(MasterDataStore.Instance.GetPlayerBadgeMaster(player.GetUserTitleID())?.player_title_icon ?? 1));
        var isReady = CoopEntry.IsReady(player);
        hostFrameObj.IsOn = player.IsMasterClient;
        guestFrameObj?.IsOn = !player.IsMasterClient && !isReady;
        readyStateText?.IsOn = !player.IsMasterClient && isReady;
        guestKickButton?.IsOn = canKick;
        var isShown = player.IsMasterClient || isReady;
        characterCardsObj?.IsOn = isShown;
        characterCardsBlackObj?.IsOn = !isShown;
        var party = CoopEntry.PartyOf(player) is { } told ? FormationSet.FormationSlotData.CalculatSlotDatas(told, null) : [];
        foreach (var (place, card) in characterCards.Index())
            card.SetData(party.ElementAtOrDefault(place)?.chara);
    }
}
