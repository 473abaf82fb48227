/*
 * Shows the prizes in the pool as tiles on a panel and collects them from the server. ShowPrizes
 * opens the panel and RewardInit makes the tiles. Collecting locks the buttons and sends the
 * request; its reply goes through Collect, which moves the packs to the album, empties the pool
 * and lets the coins fly. Every way out ends in CheckPrizeClose and OnPrizesClosed, which clear
 * the tiles and release the lock.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>The prizes that wait, and their way to the player.</summary>
public sealed partial class StampMiniGameSlot
{
    private const float ScaleSeconds = .2f;
    private const int CoinsOrder = 4015;

    /// <summary>
    /// In the order of the places: coins, if any, come first.
    /// </summary>
    private readonly List<StampMiniGameSlotReward> _saveStampMiniGameSlotReward = [];

    /// <summary>A button of the prize panel has been pressed.</summary>
    private bool _isCheckPrizeClose;

    /// <summary>The slot goes with the prize panel.</summary>
    private bool _isNextCloseWindow;

    public void OnCheckPrizeClick()
    {
        // Refused during a spin, and in auto mode unless the slot is ready; in that case auto mode
        // is stopped first.
        if (_isSlotSpinClick || (_isAutoMode && _slotPlayType != SLOT_PLAY_TYPE.READY))
        {
            return;
        }

        if (_isAutoMode)
        {
            OnStopClick();
        }

        StampKit.PlayPress();
        ShowPrizes(false);
    }

    /// <summary>Coins first, then one tile for each kind of pack.</summary>
    public void RewardInit()
    {
        // Old tiles go first, as the layout below counts what is in the list.
        DestroyRewardObj();
        if (HasCoins)
        {
            NewTile().DataInit(Pool.Coins, null, 0);
        }

        foreach (var packs in Pool.Packs.GroupBy(static pack => pack.OpenPack))
        {
            // Coins of "0" mark a tile of packs, which Collect leaves out of the coin flight. Two
            // packs of one kind and one of another make two tiles, with counts 2 and 1.
            NewTile().DataInit("0", packs.Key, packs.Count());
        }

        // Each list has as many places as there are tiles, so the loop below stays within both.
        // Any other count sets no positions here.
        Vector2[] places = _saveStampMiniGameSlotReward.Count switch
        {
            1 => [Vector2.Zero],
            2 => [new(-80, 0), new(80, 0)],
            3 => [new(-80, 60), new(80, 60), new(0, -100)],
            _ => [],
        };

        // A single prize fills the board.
        m_StampMiniGameRewardTable.Scale = new Vector2(_saveStampMiniGameSlotReward.Count switch { 1 => 2.3f, 2 => 1.5f, _ => 1.15f });
        for (int i = 0; i < places.Length; i++)
        {
            _saveStampMiniGameSlotReward[i].Node.LocalPosition = places[i];
        }
    }

    /// <summary>
    /// True offers the single button, for prizes that must be collected; false offers the pair.
    /// </summary>
    public void RewardButtonCheck(bool isbool)
    {
        m_RewardOneButton.Active = isbool;
        m_RewardTwoButton.Active = !isbool;
    }

    public void OnCheckPrizeCollect()
    {
        if (_isCheckPrizeClose)
        {
            return;
        }

        _isCheckPrizeClose = true;
        OfferPrizes(false);
        StampKit.PlayPress();
        SendCommandLuckySpinCollect();
    }

    public void OnCheckPrizeLaterClick()
    {
        if (!_isCheckPrizeClose)
        {
            _isCheckPrizeClose = true;
            StampKit.PlayBack();
            CheckPrizeClose(false);
        }
    }

    public void SendCommandLuckySpinCollect()
    {
        // Listens before it sends, so the reply finds its handler.
        Link.AddEventListener(Ts.EnumRequestCmd.CommandLuckySpinCollect, LuckySpinCollectAckCallBack);
        Link.SendInterface(
            HttpInterfaceInfo.LUCKY_SPIN_COLLECT, null, static reply => ReplyGuard.ReadCredit(reply, Ts.LuckySpinCollectAck.Parser, canBeEmpty: true),
            Ts.EnumRequestCmd.CommandLuckySpinCollect);
    }

    public void LuckySpinCollectAckCallBack(RequestResultInfo requestResultInfo)
    {
        StopListening();
        bool isTaken = false;
        ReplyGuard.Take(ClientErrorModuleEnum.StampMiniGameSlotError, nameof(LuckySpinCollectAckCallBack) + ": ", () =>
        {
            Collect(requestResultInfo.Read(Ts.LuckySpinCollectAck.Parser));
            // Reached only when reading and Collect have both succeeded; otherwise the flag stays
            // false and the panel closes as not collected.
            isTaken = true;
        });

        // A reply that cannot be read must not leave the player in front of locked buttons.
        if (!isTaken)
        {
            CheckPrizeClose(false);
        }
    }

    /// <summary>
    /// Shrinks the panel first; the tiles are destroyed only when it is out of sight.
    /// </summary>
    public void CheckPrizeClose(bool isCollect) =>
        m_RewardEasingScale.From(1).To(0, ScaleSeconds).OnComplete(() => OnPrizesClosed(isCollect));

    private void OnPrizesClosed(bool isCollect)
    {
        DestroyRewardObj();
        m_RewardObj.Active = false;
        _isCheckPrizeClose = false;
        if (isCollect)
        {
            // The packs that Collect handed over are looked at once the panel is gone, and the
            // button is disabled because the pool is now empty.
            Album.CheckPendingStampPack();
            m_CheckPrizeButton.Interactable = false;
        }

        if (_isNextCloseWindow)
        {
            // Cleared before the call, so the wish to close is carried out once.
            _isNextCloseWindow = false;
            OnSlotGameCloseClick();
        }
    }

    public void DestroyRewardObj()
    {
        _saveStampMiniGameSlotReward.ForEach(static tile => tile.Node.Destroy());
        _saveStampMiniGameSlotReward.Clear();
    }

    protected override void OnDestroyed() => StopListening();

    private void StopListening()
    {
        // The network manager may already be gone when this component is destroyed.
        if (NetworkManager.Ins is { Destroyed: false } link)
        {
            link.RemoveEventListener(Ts.EnumRequestCmd.CommandLuckySpinCollect, LuckySpinCollectAckCallBack);
        }
    }

    private void ShowPrizes(bool mustCollect)
    {
        m_RewardObj.Active = true;
        RewardInit();
        m_RewardEasingScale.From(0).To(1, ScaleSeconds);
        RewardButtonCheck(mustCollect);
        // Needed on each opening, since a collect leaves the buttons disabled.
        OfferPrizes(true);
    }

    private void OfferPrizes(bool isOpen) => m_RewardObj.FindAll<Button>().ForEach(button => button.Interactable = isOpen);

    private StampMiniGameSlotReward NewTile()
    {
        var tile = m_StampMiniGameSlotReward.Copy(m_StampMiniGameRewardTable);
        _saveStampMiniGameSlotReward.Add(tile);
        return tile;
    }

    private void Collect(Ts.LuckySpinCollectAck ack)
    {
        World.Log.Info($"LuckySpinCollectAck: {ack}");
        Album.InsertPendingStampPacks(ack.Packs);
        Pool.Coins = "0";
        Pool.Packs.Clear();
        // The amounts are read from the tiles, because the pool has just been set to "0".
        var coins = _saveStampMiniGameSlotReward.Where(static tile => tile.m_Coins != "0").ToArray();
        foreach (var tile in coins)
        {
            var flight = GameManager.Instance!.GetCoinCollectSystem()!;
            flight.SetSorting(CoinsOrder);
            flight.ShowCoin(tile.Node.WorldPosition, ServerNumber.Decimal(tile.m_Coins), fMaxHeight: .5f);
        }

        if (coins.Length > 0)
        {
            // The tiles and the panel stay for three seconds while the coins fly; with packs alone
            // it closes at once.
            Run(CloseCollectShow(3));
        }
        else
        {
            CheckPrizeClose(true);
        }
    }

    private IEnumerator<Wait> CloseCollectShow(float time)
    {
        yield return time;
        CheckPrizeClose(true);
    }
}
