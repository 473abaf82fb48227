namespace Kavora.Client;

/// <summary>Each reported level-up gets one run of the bar to its end and one show.</summary>
public partial class BarTopCommon
{
    /// <summary>These levels open higher bets.</summary>
    private static readonly long[] LevelsOfBets = [3, 10];

    /// <summary>Coins have come with the balance alone, such as those of a level that nothing shows.</summary>
    private bool _hasUntold;

    private static bool IsInMiniGame =>
        HotfixManager.JsEnv is not null && HotfixManager.Get<bool>("MiniGameInGameManager", "MiniGameInGameManager.IsInMiniGame");

    /// <summary>What other level-ups bring flies in by itself.</summary>
    private bool TellsLevelUp =>
        m_BarTopLevelUp.m_bShowing || m_LevelUp is { Destroyed: false, Enabled: true } || _qPlayerUpdate.Any(static waiting => !IsUntold(waiting.Update));

    public void ExpectUntold() => _hasUntold = true;

    /// <summary>
    /// The round is paid out, so that nothing but untold coins can be missing from the balance that the server has last told, unless some are
    /// on their way.
    /// </summary>
    public void AddUntold()
    {
        if (_hasUntold && !TellsLevelUp && LobbyTransport.IsSettled)
        {
            _hasUntold = false;
            decimal balance = ServerNumber.DecimalIn(PlayerData.Instance.PlayerUpdInfo?.CurrCoins) ?? 0;
            decimal missing = balance - PlayerData.Underway - m_unaUserCoinNum.m_decEndNum;
            if (missing > 0)
            {
                AddUserMoneyAnimation(missing, 1);
            }
        }
    }

    private static bool IsUntold(Gs.PlayerUpdInfo update) => update.LvUpType is not (Gs.EnumLevelUpType.LvupNormal or Gs.EnumLevelUpType.LvupBig);

    /// <summary>One bet can bring several levels; each of them counts.</summary>
    private static void TellNews(long before, long now)
    {
        if (GameManager.Instance is not { } manager)
        {
            return;
        }

        manager.bSlotGameBottomBarChangeMaxBet |= LevelsOfBets.Any(IsReached);
        if (IsInMiniGame || PlayerData.Instance.slotSetList is not { } machines)
        {
            return;
        }

        foreach (var machine in machines.List.Where(slot => IsReached(slot.UnlockLV) && CanBeEntered(slot)).DistinctBy(static slot => slot.UnlockLV))
        {
            manager.bNewGameMachineHintShow = true;
            NewMachineHint.Instance?.Add(machine.ID);
        }

        bool IsReached(long level) => before < level && level <= now;
    }

    /// <summary>Nobody is sent to a machine that is still to come.</summary>
    private static bool CanBeEntered(Ss.SlotSet slot) => slot.Mark != (int)Ss.EnumSlotMarkType.SlotMarkComingSoon && SceneFlow.IsBuilt(slot.ID);

    private IEnumerator<Wait> WaitShowLevelUp()
    {
        // The great one lies over the whole screen: nothing else may stand there.
        bool isBig = _qPlayerUpdate.Peek().Update.LvUpType == Gs.EnumLevelUpType.LvupBig;
        yield return Wait.Until(() => (m_funcCanShowLevelUp?.Invoke() ?? true) && (!isBig || PopupManager.GetInstance().IsScreenFree));
        var (update, times) = _qPlayerUpdate.Dequeue();
        PlayerData.Instance.playerLevelReward = update.CurrLvReward;
        PlayerData.Instance.playerNextLevelReward = update.NextLvReward;
        if (isBig && FindPopup() is { } popup)
        {
            popup.bNeedShowLevelUp = true;
            popup.playerUpInfoTemp = update;
            yield return Wait.While(() => pscExpMoveEft.particleSys is { Destroyed: false, IsAlive: true } || !PopupLayers.IsClear);
            popup.ShowLevelUp(update, times);
        }
        else
        {
            NotificationCenter.Notify(SlotEventKey.SlotLevelShown, update.CurrLv);
            if (!IsUntold(update))
            {
                m_BarTopLevelUp.ShowLevelUp(update, times);
            }
        }

        if (update.LvUpType == Gs.EnumLevelUpType.LvupNormal)
        {
            NotificationCenter.Notify(SlotEventKey.SlotLevelUp, update.CurrLv);
        }

        ShowLevel(_tempBeforeLevel);
        yield return Wait.While(() => m_BarTopLevelUp.m_bShowing);
        yield return Wait.While(() => m_LevelUp is { Destroyed: false, Enabled: true });
        if (isBig)
        {
            NotificationCenter.Notify(SlotEventKey.SlotLevelUpBig, update.CurrLv);
        }

        GoOn();
    }

    /// <summary>The bar starts from nothing: to the latest experience, or to its end for the next level-up.</summary>
    private void GoOn()
    {
        PlaceExperience(0);
        _awaitsLevelUp = _qPlayerUpdate.Count > 0;
        if (_awaitsLevelUp)
        {
            _tempBeforeLevel = _qPlayerUpdate.Peek().Update.CurrLv - 1;
        }

        MoveExperience(_awaitsLevelUp ? 1 : ExperiencePart);
    }

    private LevelUp? FindPopup()
    {
        if (!m_LevelUp.Exists())
        {
            m_LevelUp = RunningGame.LevelUp;
        }

        return m_LevelUp.Exists() ? m_LevelUp : null;
    }
}
