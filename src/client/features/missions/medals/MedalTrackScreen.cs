using System.Globalization;
using static Kavora.Client.SoundSystemCommon.CommonAudioSource;

namespace Kavora.Client;

/// <summary>The levels of the medal track side by side, and the board on which a reward is collected.</summary>
internal sealed partial class MedalTrackScreen : Component
{
    private const int CoinOrder = 3010;
    private const string Closing = "Close";
    private const float RestSeconds = .15f;

    private readonly Action _closed;
    private uint _level;
    private bool _isPremium;
    private bool _isBuilt;

    /// <summary>Where the list has been, and for how long.</summary>
    private float _place;
    private float _rests;

    public bool IsRewardOpen => _board.Active;

    /// <summary>The level at the list's left end, counted from 0.</summary>
    private int First => (int)MathF.Round(-_area.Offset.X / MissionMedalReuseItem.Width);

    private static Ts.PlayerMissionMedalInfo Track => MedalTrack.Record!;

    /// <summary>Opens the track at the first reward that waits, or else at the player's level.</summary>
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

        GoTo((int)MedalTrack.Waiting(Track).DefaultIfEmpty(Track.CurrLv).Min() - 1, 0);
        Refresh();
    }

    public void ShowReward(uint level, bool isPremium)
    {
        (_level, _isPremium) = (level, isPremium);
        _reward.Title.Says("medals_level", level.ToString(CultureInfo.InvariantCulture));
        Caption(_reward.Amount, level, isPremium);
        _reward.Collect.Interactable = true;
        ShowBoard(true);
        Node.Up<MissionUIManager>()!.SoundHoorayPlay();
    }

    /// <summary>Where a pull or the wheel has left the list between two levels, it goes on to the nearer one.</summary>
    protected override void OnFrame()
    {
        float place = -_area.Offset.X;
        _rests = place == _place && !World.Input.IsHeld ? _rests + World.Delta : 0;
        _place = place;
        if (_rests > RestSeconds && Math.Abs(place - First * MissionMedalReuseItem.Width) > 1)
        {
            _rests = 0;
            GoTo(First + _page / 2, .2f);
        }
    }

    protected override void OnDestroyed() => AndroidReturnKeyManager.Instance?.RemoveEvent(LeaveReward);

    /// <summary>The amounts grow with the player's level, so no text of the table can name them. Other rewards have one there.</summary>
    private static void Caption(Label label, uint level, bool isPremium)
    {
        (isPremium ? Track.LvPremiumStrMap : Track.LvRegularStrMap).TryGetValue(level, out string? name);
        if (ServerNumber.DecimalIn(name) is { } coins)
        {
            label.Set(coins);
        }
        else
        {
            label.Text = LanguageManager.ContainKey(name ?? "") ? LanguageManager.GetText(name!) : "";
        }
    }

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
            if (GameTool.JsonToStringArray(packages) is [{ } first, ..] && GameData.Instance.GetPackageData(first).IconID is var icon && World.Art.Has(icon))
            {
                AddressableSystem.Instance!.Cache(icon, World.Art[icon]);
            }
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
        GoTo(First + _page / 2 + levels, .35f);
    }

    /// <param name="middle">Counted from 0; at the track's ends the next ones are in sight, too.</param>
    private void GoTo(int middle, float seconds) => _list.Navigate(Math.Clamp(middle, 0, (int)Track.MaxLv - 1), seconds);

    private void Fill(MissionMedalReuseItem row)
    {
        uint level = (uint)row.dataIndex + 1;
        string name = level.ToString(CultureInfo.InvariantCulture);
        row.UpdataByData(
            (int)Track.CurrLv, name, Track.IsPremium,
            MedalTrack.PackagesOf(Track, level, false), "medals_coins", MedalTrack.IsReceived(Track, level, false),
            MedalTrack.PackagesOf(Track, level, true), "medals_coins", MedalTrack.IsReceived(Track, level, true),
            HideDescriptions);
        Caption(row.txt_RegularSymbol, level, false);
        Caption(row.txt_PremiumSymbol, level, true);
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

            if (coins > 0)
            {
                var flight = GameManager.Instance!.GetCoinCollectSystem()!;
                flight.SetSorting(CoinOrder);
                flight.ShowCoin(_reward.CoinsStart.WorldPosition, coins);
            }

            Refresh();
            Delay(1.2f, () => ShowBoard(false));
        });
    }

    private void ShowBoard(bool isOpen)
    {
        AndroidReturnKeyManager.Instance?.RemoveEvent(LeaveReward);
        if (isOpen)
        {
            PanelKit.Show(_board);
            AndroidReturnKeyManager.Instance?.AddEvent(LeaveReward);
        }
        else
        {
            PanelKit.Hide(_board);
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
