using System.Globalization;
using static Kavora.Client.SoundSystemCommon.CommonAudioSource;

namespace Kavora.Client;

/// <summary>The levels of the medal track side by side, and the board on which a reward is collected.</summary>
internal sealed partial class MedalTrackScreen : Component
{
    private const int CoinOrder = 3010;
    private const string Closing = "Close";

    private readonly Action _closed;
    private uint _level;
    private bool _isPremium;
    private bool _isBuilt;

    public bool IsRewardOpen => _board.Active;

    private static Ts.PlayerMissionMedalInfo Track => MedalTrack.Record!;

    /// <summary>At the first reward that waits, or else at the player's level.</summary>
    public void Open()
    {
        SoundSystemCommon.Sound(SE_Common_PressButton);
        Node.Active = true;
        _premium.Says(Track.IsPremium ? "medals_premium_open" : "medals_premium_locked", MedalTrack.PremiumLevel!);
        if (!_isBuilt)
        {
            _isBuilt = true;
            Build();
        }

        _list.Navigate(Math.Max(0, (int)MedalTrack.Waiting(Track).DefaultIfEmpty(Track.CurrLv).Min() - 1), 0);
        Refresh();
    }

    public void ShowReward(uint level, bool isPremium)
    {
        (_level, _isPremium) = (level, isPremium);
        _reward.Title.Says("medals_level", level.ToString(CultureInfo.InvariantCulture));
        _reward.Amount.Set(CoinsOf(level, isPremium));
        _reward.Collect.Interactable = true;
        ShowBoard(true);
        Node.Up<MissionUIManager>()!.SoundHoorayPlay();
    }

    protected override void OnDestroyed() => AndroidReturnKeyManager.Instance?.RemoveEvent(LeaveReward);

    private static decimal CoinsOf(uint level, bool isPremium) => ServerNumber.Decimal((isPremium ? Track.LvPremiumStrMap : Track.LvRegularStrMap)[level]);

    private void Close()
    {
        if (_zoom.IsState(Closing))
        {
            return;
        }

        SoundSystemCommon.Sound(SE_Common_BackButton);
        _zoom.Play(Closing, 0);
        Delay(PanelKit.CloseSeconds, () => Node.Active = false);
        _closed();
    }

    private void Build()
    {
        // Rows take their pictures from the cache.
        foreach (string packages in Track.LvRegularMap.Values.Concat(Track.LvPremiumMap.Values).Distinct())
        {
            string icon = GameData.Instance.GetPackageData(GameTool.JsonToStringArray(packages)[0]!).IconID;
            AddressableSystem.Instance!.Cache(icon, World.Art[icon]);
        }

        var row = new ReuseItemData(0, new Template<Component>(static node => new MissionMedalReuseItem(node), "level"));
        _list.InitReuseScrollView();
        _list.SetReuseItemData([.. Enumerable.Repeat(row, (int)Track.MaxLv)]);
        _list.SetItemUpdataAction(item => Fill((MissionMedalReuseItem)item));
        _list.BuildContent();
    }

    private void Refresh()
    {
        _gauge.Show(Track);
        _list.UpdataReuseItemOnNoScrolling();
    }

    private void Turn(int levels)
    {
        SoundSystemCommon.Sound(SE_Common_PressButton);
        _list.Navigate(Math.Clamp(_list.GetItemMidDataIndex() + levels, 0, (int)Track.MaxLv - 1), .35f);
    }

    private void Fill(MissionMedalReuseItem row)
    {
        uint level = (uint)row.dataIndex + 1;
        string name = level.ToString(CultureInfo.InvariantCulture);
        row.UpdataByData(
            (int)Track.CurrLv, name, Track.IsPremium,
            Track.LvRegularMap[level], "medals_coins", MedalTrack.IsReceived(Track, level, false),
            Track.LvPremiumMap[level], "medals_coins", MedalTrack.IsReceived(Track, level, true),
            HideDescriptions);

        // The amounts grow with the player's level, so no text of the table can name them.
        row.txt_RegularSymbol.Set(CoinsOf(level, false));
        row.txt_PremiumSymbol.Set(CoinsOf(level, true));
        row.obj_RegularGroup.Name = "regular-" + name;
        row.obj_PremiumGroup.Name = "premium-" + name;
    }

    private void HideDescriptions()
    {
        foreach (var row in _list.GetItemsLinkedList().Cast<MissionMedalReuseItem>())
        {
            row.HideRegularDescription();
            row.HidePremiumDescription();
        }
    }

    private void Collect()
    {
        SoundSystemCommon.Sound(SE_Common_PressButton);
        _reward.Collect.Interactable = false;
        MedalTrack.Collect(_level, _isPremium, coins =>
        {
            if (Destroyed)
            {
                Balance.Add(coins, 1);
                return;
            }

            var flight = GameManager.Instance!.GetCoinCollectSystem()!;
            flight.SetSorting(CoinOrder);
            flight.ShowCoin(_reward.CoinsStart.WorldPosition, coins);
            Refresh();
            Delay(1.2f, () => ShowBoard(false));
        });
    }

    private void ShowBoard(bool isOpen)
    {
        _board.Active = isOpen;
        AndroidReturnKeyManager.Instance?.RemoveEvent(LeaveReward);
        if (isOpen)
        {
            AndroidReturnKeyManager.Instance?.AddEvent(LeaveReward);
        }
    }

    /// <summary>The return key: the reward waits on its level. One that is on its way is seen to its end.</summary>
    private void LeaveReward()
    {
        if (_reward.Collect.Interactable)
        {
            SoundSystemCommon.Sound(SE_Common_BackButton);
            ShowBoard(false);
            Refresh();
        }
    }
}
