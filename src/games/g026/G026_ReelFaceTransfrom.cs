using System.Numerics;
using static Pb.GsProtocol.EnumGameType;
using Sound = Kavora.Games.G026.G026_SoundSystem.Sound;

namespace Kavora.Games.G026;

/// <summary>The growth of the reels: the wolf comes alive on the first one, the pigs build, the others open, and he blows their house away.</summary>
public sealed partial class G026_ReelFaceTransfrom : Component
{
    public const int SYMBOL_2_ID = 2;
    public const int LONG_SYMBOL_LENGTH = 3;

    /// <summary>Symbols above the visible rows of a column, and as many below.</summary>
    public const int Hidden = 3;

    /// <summary>The rows of fully grown reels.</summary>
    public const int MostRows = 8;

    private const int NORMAL_REEL_FACE_AMOUNT = 9;
    private const int SUPER_REEL_FACE_AMOUNT = 12;

    private const float FrameTime = .4f;
    private const float SlideTime = .3f;

    private readonly G026_GameManager _hub;
    private readonly G026_ReelFrame _frame;
    private readonly TextDouble_ReelFace[][] _faces;

    /// <summary>The rows that the reels have grown by, or will as soon as the first has landed.</summary>
    public int iOpenReelFaceAmount { get; private set; }

    public bool CanReelFaceOpen => iOpenReelFaceAmount > 0;

    /// <summary>A growth is being shown; the win waits for its end.</summary>
    public bool bShowReelFaceOpen { get; set; }

    /// <summary>The frame has not opened yet; only the first reel may land.</summary>
    public bool bShowExtraReelMove { get; set; }

    private G026_SoundSystem Sounds => _hub.soundSystem;

    private LongSymbol_TextDouble_Reel ExtraReel => _hub.reelMgr.m_vecReel[0];

    public static int ClosedRows(Gs.EnumGameType game) => ClosedFaces(game) - 2 * Hidden;

    /// <param name="rReelFaceAmount">The symbols of a column, with the hidden ones.</param>
    public void SetOpenReelFaceAmount(int rReelFaceAmount, Gs.EnumGameType rNowGameType) =>
        iOpenReelFaceAmount = Math.Clamp(rReelFaceAmount - ClosedFaces(rNowGameType), 0, MostRows - ClosedRows(rNowGameType));

    /// <summary>The reels turn with as many faces as their columns have symbols; the first one does not grow.</summary>
    public void SetSymbolReel(int rOpenAmount, Gs.EnumGameType rNowGameType)
    {
        int closed = ClosedFaces(rNowGameType);
        foreach (var (reel, strip) in _hub.reelMgr.m_vecReel.Index())
        {
            TakeFaces(strip, _faces[reel], reel == 0 ? closed : closed + rOpenAmount);
        }

        _hub.reelMgr.ReelDistanceInit();
        _hub.winSymbolAniSystem.SetWinSymbol(rOpenAmount, rNowGameType);
    }

    /// <summary>Puts up a screen of another game, or a saved one, at once and as tall as it is; without a screen the reels are closed.</summary>
    public void ShowLayout(Gs.ReelScreenTable? screen, Gs.EnumGameType game)
    {
        SetOpenReelFaceAmount(screen is { Screens.Count: > 1 } ? screen.Screens[1].Symbols.Count : 0, game);
        SetSymbolReel(iOpenReelFaceAmount, game);
        InitShowExtraReelMoveSymbol(true);
        if (CanReelFaceOpen)
        {
            ShowFrameOpen(iOpenReelFaceAmount, game, true);
            ShowLongSymbol(Still);
        }
        else
        {
            ShowFrameClose(game, true);
        }

        _hub.reelMgr.SetFaces(screen);
    }

    /// <summary>A spin begins: reels that have grown close.</summary>
    public void CloseReels(Gs.EnumGameType game)
    {
        if (CanReelFaceOpen)
        {
            iOpenReelFaceAmount = 0;
            SetSymbolReel(0, game);
            ShowFrameClose(game, false);
            InitShowExtraReelMoveSymbol(false);
        }
    }

    public void ShowFrameOpen(int aOpenAmount, Gs.EnumGameType rGameType, bool rbImmediately)
    {
        float time = rbImmediately ? 0 : FrameTime;
        if (rbImmediately)
        {
            _hub.wolfControl.WolfOut(true);
        }

        _frame.MoveTo(ClosedRows(rGameType) + aOpenAmount, time, () => bShowExtraReelMove = false);
        DarkBG_BlackOut(time);
    }

    public void ShowFrameClose(Gs.EnumGameType rGameType, bool rbImmediately)
    {
        if (rbImmediately)
        {
            _frame.MoveTo(ClosedRows(rGameType), 0);
            _hub.wolfControl.WolfBreath();
            DarkBG_WhiteOut(0);
            return;
        }

        Sounds.Play(Sound.G026_SE_C2Push);
        _frame.MoveTo(ClosedRows(rGameType), FrameTime, () =>
        {
            _hub.wolfControl.WolfIn(false);
            Sounds.Play(Sound.G026_SE_WolfEntry);
        });
        DarkBG_WhiteOut(FrameTime);
    }

    /// <summary>The first reel goes back to its place, and the wolf on it is a symbol again.</summary>
    public void InitShowExtraReelMoveSymbol(bool rbImmediately)
    {
        World.Tweens.Kill(ExtraReel.Node);
        if (rbImmediately)
        {
            ExtraReel.Node.Shift = Vector2.Zero;
        }
        else
        {
            World.Tweens.Shift(ExtraReel.Node, Vector2.Zero, 1).Eased(Ease.Linear);
        }

        ShowLongSymbol(null);
    }

    /// <summary>The first reel has landed.</summary>
    public void ShowExtraReelSymbolMove(Gs.EnumGameType rGameType) => Run(Open(rGameType));

    /// <summary>The last reel has landed.</summary>
    public void ShowExtraReelSymbolEnd() => Run(Blow());

    public void DarkBG_BlackOut(float rTime) => Darken(.5f, rTime);

    public void DarkBG_WhiteOut(float rTime) => Darken(0, rTime);

    /// <summary>The symbols of a column before it grows, with the hidden ones.</summary>
    public static int ClosedFaces(Gs.EnumGameType game) => game == GameSuperfree ? SUPER_REEL_FACE_AMOUNT : NORMAL_REEL_FACE_AMOUNT;

    /// <summary>Further faces come in above those that turn already.</summary>
    private static void TakeFaces(LongSymbol_TextDouble_Reel reel, TextDouble_ReelFace[] all, int count)
    {
        float top = reel.m_vecReelFace.Max(face => face.m_tfReelFace.LocalPosition.Y);
        foreach (var face in all[^count..].Except(reel.m_vecReelFace).Reverse())
        {
            top += reel.m_reelData.m_fReelFaceHeight;
            face.m_tfReelFace.LocalPosition = new Vector2(0, top);
            if (reel.m_pbReelSymbolGridle is { Symbols.Count: > 0 })
            {
                reel.ChangeSp(face, 0);
            }
        }

        reel.m_vecReelFace = [.. all[^count..]];
        foreach (var (place, face) in all.Index())
        {
            face.Node.Active = place >= all.Length - count;
        }
    }

    private IEnumerator<Wait> Open(Gs.EnumGameType game)
    {
        yield return Wait.For(_hub.wolfControl.Leave());
        yield return Wait.For(SlideWolfIn());
        yield return .5f;
        ShowLongSymbol(Start);
        yield return StartTime;
        ShowLongSymbol(Loop);
        ShowBuildEffect(game);
        Sounds.Play(Sound.G026_SE_ReelConstruction);
        yield return .7f;
        ShowHouse(iOpenReelFaceAmount, game);
        yield return .2f;
        ShowFrameOpen(iOpenReelFaceAmount, game, false);
    }

    /// <summary>A great win takes the longer second breath.</summary>
    private IEnumerator<Wait> Blow()
    {
        bool isBig = _hub.gameData.bigWinType != Gs.EnumBigWinType.BigwinNone;
        ShowLongSymbol(Blow01);
        yield return .7f;
        Sounds.Play(Sound.G026_SE_ExpandingBlow);
        _gusts.Play();
        yield return .5f;
        BlowAwayHouse();
        yield return Blow01Time - 1.2f;
        ShowLongSymbol(isBig ? Blow02 : Blow02Fast);
        if (isBig)
        {
            _gusts.Play();
        }

        yield return .3f;
        _hub.winSymbolAniSystem.ShowPotWin();
        bShowReelFaceOpen = false;
        Sounds.Play(Sound.G026_SE_ExpandingStop);
        yield return (isBig ? Blow02Time : Blow02FastTime) - .3f;
        if (_objExtraReelSymbolBgSprite.Active)
        {
            ShowLongSymbol(BreathLoop);
        }
    }

    /// <summary>The wolf may land a little off his place, which is the top three rows.</summary>
    private IEnumerator<Wait> SlideWolfIn()
    {
        int off = FindWolf() - Hidden;
        if (off == 0)
        {
            yield break;
        }

        yield return .2f;
        Sounds.Play(Sound.G026_SE_C2Push);
        World.Tweens.Shift(ExtraReel.Node, new Vector2(0, off * ExtraReel.m_reelData.m_fReelFaceHeight), SlideTime).Eased(Ease.Linear);
        yield return SlideTime;
    }

    /// <summary>Where the last whole wolf of the landed column begins.</summary>
    private int FindWolf()
    {
        var column = (_hub.gameData.currentScreenInitTable ?? _hub.gameData.currentScreenTable)?.Screens.FirstOrDefault()?.Symbols ?? [];
        return Enumerable.Range(0, Math.Max(0, column.Count - LONG_SYMBOL_LENGTH + 1))
            .Where(top => column.Skip(top).Take(LONG_SYMBOL_LENGTH).All(symbol => symbol.Id == SYMBOL_2_ID))
            .LastOrDefault(Hidden);
    }

    private void Darken(float alpha, float time)
    {
        var dark = _frame.Dark;
        World.Tweens.Kill(dark);
        World.Tweens.Tint(dark, dark.Color.Fade(0) with { A = alpha }, time).Eased(Ease.Linear);
    }
}
