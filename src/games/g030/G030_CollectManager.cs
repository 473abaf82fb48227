using System.Numerics;
using Sound = Kavora.Games.G030.G030_SoundSystem.Sound;

namespace Kavora.Games.G030;

/// <summary>A row of lanterns, one for each win of free games. Below the feature bet it is locked, and a press raises the bet.</summary>
public sealed class G030_CollectManager : Component
{
    private const int Lights = 8;
    private const int MegaLight = 4;
    private const float Height = 40;
    private const float NoticeStays = 5;

    private static readonly Color Unlit = Color.Hex(0x7F8FC0);

    public readonly List<Image> listObj = [];
    public bool bCoinHintIsShow;
    public Button btnCoinIntro;

    private readonly G030_GameManager _hub;
    private readonly Node _lock;
    private readonly Node _notice;
    private readonly OneShot _flare;
    private StepTask? _closing;

    internal G030_CollectManager(Node on, G030_GameManager hub, SlotTheme theme)
        : base(BarKit.Field(on, 0, 0, 704, Height).Stands(new Place(288, 113, 704, Height), new Place(8, 513, 704, Height)))
    {
        _hub = hub;
        Node.Name = "lanterns";
        Node.Get<Image>()!.Hit = true;
        for (int light = 0; light < Lights; light++)
        {
            listObj.Add(Node.Picture(theme.Own("meter-light"), 16 + light / MegaLight * 346 + light % MegaLight * 56, -12, 48));
        }

        Node.Text("MEGA", 290, Height / 2, new TextLook(27, Face.Gold, 5));
        Node.Text("SUPER", 636, Height / 2, new TextLook(27, Face.Gold, 5));
        _flare = OneShotKit.Flash(Node, 0, 0, 220);
        _lock = BarKit.Field(Node, 0, 0, 704, Height);
        _lock.TextInside("", new TextLook(22, Face.Gold, 4), 60).Says("slot_meter_low");
        BadgeKit.Lock(_lock, 16, 2, 32);
        _notice = TipKit.Bubble(Node, Wording.Of("g030_notice"), 352, Height, 560, 100, below: true).Node.Parent!;
        _lock.Active = _notice.Active = false;
        _notice.Find<Image>()!.Hit = true;
        btnCoinIntro = new Button(Node);
        btnCoinIntro.AddClick(Btn_CollectIntro);
    }

    private int LeastBet => _hub.gameData.vecFeatureBet is [var least, ..] ? _hub.barBottomGame.m_vecBetRange.FindIndex(bet => bet >= least) : -1;

    public void SetLightMap(bool bIsRecover)
    {
        int lit = bIsRecover ? _hub.gameData.Lights.EndNowNum : _hub.gameData.Lights.RunNowNum;
        foreach (var (i, light) in listObj.Index())
        {
            light.Color = i < lit ? Color.White : Unlit;
        }
    }

    public void Btn_CollectIntro()
    {
        if (bCoinHintIsShow)
        {
            _hub.jackpotLockManager.SetCurrentBet(LeastBet);
        }
        else if (_notice.Active)
        {
            CloseMapNoticeBoard();
        }
        else
        {
            _notice.Active = true;
            _closing = Delay(NoticeStays, () => _notice.Active = false);
        }
    }

    public void CloseMapNoticeBoard()
    {
        _closing?.Stop();
        _notice.Active = false;
    }

    /// <summary>Locks or opens for the round's bet.</summary>
    internal void Follow(bool isFirst)
    {
        bool isLocked = _hub.gameData.vecFeatureBet is not [var least, ..] || _hub.RoundBet < least;
        if (isLocked == bCoinHintIsShow)
        {
            return;
        }

        bCoinHintIsShow = isLocked;
        World.Tweens.Kill(_lock);
        (_lock.Active, _lock.Stretch) = (true, new Vector2(1, isLocked ? 0 : 1));
        World.Tweens.Stretch(_lock, new Vector2(1, isLocked ? 1 : 0), .25f).OnComplete(() => _lock.Active = isLocked);
        if (isLocked || !isFirst)
        {
            _hub.soundSystem.Play(Sound.G030_G015_SE_Meterlock);
        }
    }

    /// <summary>The pots that have won free games cheer, and light the next lantern unless the meter is locked.</summary>
    internal void TakeIn(GoldenPots pots)
    {
        pots.Cheer();
        if (!bCoinHintIsShow && listObj.ElementAtOrDefault(_hub.gameData.Lights.RunNowNum - 1) is { } light)
        {
            _hub.panelManager.FlyPots(pots.Landed, light.Node, () =>
            {
                SetLightMap(false);
                _flare.Node.WorldPosition = light.Node.WorldPosition;
                _flare.Play();
            });
        }
    }
}
