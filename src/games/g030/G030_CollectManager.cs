using Sound = Kavora.Games.G030.G030_SoundSystem.Sound;

namespace Kavora.Games.G030;

/// <summary>A row of lanterns, one for each win of free games. Below the feature bet it is locked, and a press raises the bet.</summary>
public sealed class G030_CollectManager : Component
{
    private const int Lights = 8;
    private const int MegaLight = 4;

    private static readonly Color Unlit = Color.Hex(0x7F8FC0);

    public readonly List<Image> listObj = [];

    private readonly G030_GameManager _hub;
    private readonly LockedStrip _strip;
    private readonly OneShot _flare;

    internal G030_CollectManager(Node on, G030_GameManager hub, SlotTheme theme)
        : base(new Node(on, "collect").Fill())
    {
        _hub = hub;
        _strip = new LockedStrip(Node, "lanterns", "g030_notice", () => hub.jackpotLockManager.SetCurrentBet(LeastBet));
        var row = _strip.Content;
        for (int light = 0; light < Lights; light++)
        {
            listObj.Add(row.Picture(theme.Own("meter-light"), 16 + light / MegaLight * 346 + light % MegaLight * 56, -12, 48));
        }

        row.Text("MEGA", 290, LockedStrip.Height / 2, new TextLook(27, Face.Gold, 5));
        row.Text("SUPER", 636, LockedStrip.Height / 2, new TextLook(27, Face.Gold, 5));
        _flare = OneShotKit.Flash(row, 0, 0, 220);
    }

    public bool bCoinHintIsShow => _strip.IsLocked;

    public Button btnCoinIntro => _strip.Button;

    private int LeastBet => _hub.gameData.vecFeatureBet is [var least, ..] ? _hub.barBottomGame.m_vecBetRange.FindIndex(bet => bet >= least) : -1;

    public void SetLightMap(bool bIsRecover)
    {
        int lit = bIsRecover ? _hub.gameData.Lights.EndNowNum : _hub.gameData.Lights.RunNowNum;
        foreach (var (i, light) in listObj.Index())
        {
            light.Color = i < lit ? Color.White : Unlit;
        }
    }

    public void CloseMapNoticeBoard() => _strip.CloseNotice();

    /// <summary>Locks or opens for the round's bet.</summary>
    internal void Follow(bool isFirst)
    {
        bool isLocked = _hub.gameData.vecFeatureBet is not [var least, ..] || _hub.RoundBet < least;
        if (_strip.Lock(isLocked) && (isLocked || !isFirst))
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
