using System.Numerics;
using static Kavora.Games.G026.G026_ReelFrame;
using Music = Kavora.Games.G026.G026_SoundSystem.Music;
using Sound = Kavora.Games.G026.G026_SoundSystem.Sound;

namespace Kavora.Games.G026;

/// <summary>The growth of the reels: the wolf slides into the first one, the pigs build, the others open, and he blows the house off the pots.</summary>
public sealed partial class G026_ReelFaceTransfrom : Component
{
    public const int SYMBOL_2_ID = 2;
    public const int LONG_SYMBOL_LENGTH = 3;

    /// <summary>Symbols that pass on each grown reel after the second before it lands.</summary>
    private const int I_OPEN_FRAME_RSET_STOP_TIME = 25;
    private const float FrameTime = .4f;
    private const float SlideTime = .3f;

    private readonly G026_GameManager _hub;
    private bool _isForecastDue;

    /// <summary>The rows that the reels grow by in this round, or have grown.</summary>
    public int iOpenReelFaceAmount { get; private set; }

    /// <summary>A growth is being shown; the win waits for its end.</summary>
    public bool bShowReelFaceOpen { get; private set; }

    /// <summary>The frame has not opened yet; only the first reel may land.</summary>
    public bool bShowExtraReelMove { get; private set; }

    public bool HoldsReels => _isForecastDue || bShowExtraReelMove && _hub.reelMgr.m_iReelStopCount == 1;

    private G026_ReelFrame Frame => _hub.frame;

    private G026_SoundSystem Sounds => _hub.soundSystem;

    /// <summary>The reply has come with taller columns.</summary>
    public void Announce(int rows, bool withForecast)
    {
        iOpenReelFaceAmount = rows;
        bShowReelFaceOpen = bShowExtraReelMove = true;
        _isForecastDue = withForecast;
        if (withForecast)
        {
            Run(ShowWinForecast());
        }
    }

    /// <summary>Puts a saved screen up at once, as tall as it is.</summary>
    public void Restore(Gs.ReelScreenTable screen)
    {
        Frame.ClosedRows = G026_Reel.RowsOf(screen.Screens[0]);
        iOpenReelFaceAmount = G026_Reel.RowsOf(screen.Screens[1]) - Frame.ClosedRows;
        Frame.MoveTo(Frame.ClosedRows + iOpenReelFaceAmount, 0);
        _hub.reelMgr.SetFaces(screen);
        _hub.wolfControl.Show(iOpenReelFaceAmount == 0, isAtOnce: true);
        ShowLongSymbol(iOpenReelFaceAmount > 0 ? Breathing : null);
    }

    /// <summary>A spin begins: reels that have grown close.</summary>
    public void ShowFrameClose()
    {
        if (iOpenReelFaceAmount == 0)
        {
            return;
        }

        iOpenReelFaceAmount = 0;
        _hub.reelMgr.m_iRestStopTimes = ReelPace.Normal.Rest;
        ShowLongSymbol(null);
        Frame.MoveTo(Frame.ClosedRows, FrameTime);
        Sounds.Play(Sound.G026_SE_C2Push);
        Delay(FrameTime, WolfReturns);
    }

    /// <summary>The first reel has landed.</summary>
    public IEnumerator<Wait> ShowExtraReelSymbolMove()
    {
        _hub.wolfControl.Show(false, isAtOnce: false);
        yield return GameWait.Seconds(.6f);
        yield return Wait.For(SlideWolfIn());
        yield return GameWait.Seconds(.5f);
        ShowLongSymbol(Starting);
        yield return GameWait.Seconds(StartTime);
        ShowLongSymbol(Breathing);
        _smoke.Play();
        Sounds.Play(Sound.G026_SE_ReelConstruction);
        yield return GameWait.Seconds(.7f);
        Run(ShowHouse());
        yield return GameWait.Seconds(.2f);
        Frame.MoveTo(Frame.ClosedRows + iOpenReelFaceAmount, FrameTime);
        yield return GameWait.Seconds(FrameTime);
        _hub.reelMgr.m_iRestStopTimes = I_OPEN_FRAME_RSET_STOP_TIME;
        bShowExtraReelMove = false;
    }

    /// <summary>The last reel has landed.</summary>
    public IEnumerator<Wait> ShowExtraReelSymbolEnd()
    {
        ShowLongSymbol(Blowing);
        yield return GameWait.Seconds(.7f);
        Sounds.Play(Sound.G026_SE_ExpandingBlow);
        _gusts.Play();
        yield return GameWait.Seconds(.5f);
        BlowAwayHosue();
        yield return GameWait.Seconds(.9f);
        ShowLongSymbol(Breathing);
        Sounds.Play(Sound.G026_SE_ExpandingStop);
        yield return Wait.For(_hub.winSymbolAniSystem.ShowPotWin());
        bShowReelFaceOpen = false;
    }

    private void WolfReturns()
    {
        _hub.wolfControl.Show(true, isAtOnce: false);
        Sounds.Play(Sound.G026_SE_WolfEntry);
    }

    /// <summary>The wind rises and the wolf howls while all reels turn on.</summary>
    private IEnumerator<Wait> ShowWinForecast()
    {
        const float Behind = .2f;
        var music = Sounds.Entry(_hub.bInFreeGame ? Music.G026_BGM_FreeGame : Music.G026_BGM_Main);
        yield return GameWait.Seconds(1.5f);
        Sounds.FadeTo(music, Behind);
        Sounds.Play(Sound.G026_LSE_Omen);
        _hub.Stage.View.Lights.Fast = true;
        _gusts.Play();
        yield return GameWait.Seconds(1.5f);
        _hub.wolfControl.WolfHowing();
        _gusts.Play();
        yield return GameWait.Seconds(.5f);
        Sounds.Play(Sound.G026_SE_Omen_Howling);
        yield return GameWait.Seconds(1);
        Sounds.FadeTo(music, 1);
        _hub.Stage.View.Lights.Fast = _isForecastDue = false;
    }

    private IEnumerator<Wait> SlideWolfIn()
    {
        var data = _hub.gameData;
        int off = data.currentScreenInitTable!.Screens[0].Symbols.TakeWhile(symbol => symbol.Id != SYMBOL_2_ID).Count() - G026_Reel.Hidden;
        if (off == 0)
        {
            yield break;
        }

        var reel = _hub.reelMgr.m_vecReel[0];
        Sounds.Play(Sound.G026_SE_C2Push);
        var slide = World.Tweens.Shift(reel.Node, new Vector2(0, off * _hub.Stage.View.FaceHeight), SlideTime).Eased(Ease.InOut);
        yield return Wait.While(() => slide.IsActive);
        reel.Node.Shift = Vector2.Zero;
        reel.SetReelFaceInit(data.currentScreenTable!.Screens[0].Symbols);
    }

    /// <summary>Straw for one row, sticks for two or three, and bricks for more and in super free games; a pig squeals for each.</summary>
    private IEnumerator<Wait> ShowHouse()
    {
        int level = Frame.ClosedRows > LONG_SYMBOL_LENGTH ? 3 : iOpenReelFaceAmount / 2 + 1;
        var house = animHouse.Node;
        animHouse.Picture = World.Art[_hub.Stage.Theme.Own(FormattableString.Invariant($"house-{level}"))];
        World.Tweens.Kill(house);
        house.Rest();
        house.Active = true;
        house.Position = new Vector2(0, Frame.ClosedRows * RowHeight / 2);
        house.Scale = Vector2.Zero;
        World.Tweens.Scale(house, 2.6f, .4f).Eased(Ease.OutBack);
        Sounds.Play(Sound.G026_SE_ReelGrowOut_House);
        yield return GameWait.Seconds(1.1f);
        World.Tweens.Scale(house, 1, .4f).Eased(Ease.InOut);
        World.Tweens.Move(house, new Vector2(Frame.FirstReelX, Frame.ClosedRows * RowHeight + HouseSize / 2), .4f).Eased(Ease.InOut);
        for (int pig = 0; pig < level; pig++)
        {
            yield return GameWait.Seconds(.2f);
            Sounds.Play(Sound.G026_SE_ReelGrowOut_Pig);
        }
    }

    private void BlowAwayHosue()
    {
        const float Time = .7f;
        var house = animHouse.Node;
        World.Tweens.To(() => house.Tilt, value => house.Tilt = value, -720, Time, house).Eased(Ease.Linear);
        World.Tweens.Shift(house, new Vector2(1500, 800), Time).Eased(Ease.In).OnComplete(() => house.Active = false);
    }
}
