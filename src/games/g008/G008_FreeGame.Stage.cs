using System.Globalization;
using static Kavora.Client.SoundSystemCommon_Slot;

namespace Kavora.Games.G008;

/// <summary>How the joined reels come and go, and the boards between the spins.</summary>
public sealed partial class G008_FreeGame
{
    private const int OpeningOdds = 10;

    /// <summary>What the reels show before the first spin, from the top; the joined ones in the middle.</summary>
    private static readonly int[][] Opening = [[4, 4, 3, 3, 3, 4, 4], [11, 6, G008_SlotMainGame.Coin, 6, 11], [5, 5, 3, 3, 3, 5, 5]];

    /// <summary>Under a respin only the large symbol is seen, on a grey ground.</summary>
    internal void ShowOuterReels(bool isSeen)
    {
        _reels.Strips[0].Visible = _reels.Strips[2].Visible = isSeen;
        _reels.LargeGround.Color = isSeen ? Color.White : CellsView.Grey;
        TintLarge(Color.White);
    }

    /// <summary>The large coin lies dark once the respin has counted it.</summary>
    internal void ShowLargeCounted() => TintLarge(GridCoin.Spent);

    /// <summary>The board goes while the passage begins.</summary>
    protected override IEnumerator<Wait> ShowFreeStart() => StartBoard.Ask(FreeCount.MaxRound, untilGone: false);

    protected override IEnumerator<Wait> BeforeFirstSpin() => GameWait.Nothing();

    /// <summary>Puts the stage up, also under a respin that is taken up again, and after it.</summary>
    protected override void EnterStage()
    {
        base.EnterStage();
        reelMgr.SetTapes(Data.nextGameType == GameType ? Data.nextReelTapeTable : null);
        SetReelCB();
        Screen.SwitchBG(G008_UICtrl.Free);
        ShowReels(true);
        SetReelFace();
    }

    protected override void LeaveStage()
    {
        base.LeaveStage();
        Screen.SwitchBG(G008_UICtrl.Base);
        ShowReels(false);
    }

    /// <summary>Games that were won just before the player was cut off count at once.</summary>
    protected override void Restore()
    {
        Game.FoldExtraRounds();
        base.Restore();
        Sounds.KeepPlaying(Music);
    }

    protected override IEnumerator<Wait> PayOut() => Data.nextGameType == Gs.EnumGameType.GameVoltaris ? LeaveForRespin() : base.PayOut();

    private IEnumerator<Wait> LeaveForRespin()
    {
        Hub.FreezeJackpots();
        yield return Wait.Frame;
        Hub.voltaris.Begin();
    }

    private void ShowReels(bool isFree)
    {
        _reels.Node.Active = isFree;
        _mainReels.Active = !isFree;
        ShowOuterReels(true);
    }

    private void SetReelFace()
    {
        var screens = FreeCount.ReelScreenTable is { Screens.Count: > 0 } saved ? saved : Data.reConnectInfo?.BgReelScreenTable;
        if (FreeCount.CurrRound > 0 && screens?.Screens.Count == reelMgr.Count)
        {
            reelMgr.SetFaces(screens);
        }
        else
        {
            SetReelFaceInit();
        }
    }

    /// <summary>A large coin lets the player hope.</summary>
    private void SetReelFaceInit()
    {
        string worth = (Hub.RoundBet * OpeningOdds).ToString(CultureInfo.InvariantCulture);
        string coin = FormattableString.Invariant($$"""{"CoinOdds":"{{OpeningOdds}}","Coins":"{{worth}}","JPPrize":"NullJP","JPCoins":"0"}""");
        for (int reel = 0; reel < Opening.Length; reel++)
        {
            reelMgr.m_vecReel[reel].SetReelFaceInit(
                [.. Opening[reel].Select(id => new Gs.ReelSymbol { Id = id, ExtraInfo = id == G008_SlotMainGame.Coin ? coin : "" })]);
        }
    }

    private void TintLarge(Color colour) => _reels.LargeFace.m_spSymbol.Color = _reels.LargeFace.m_txtShowString!.Color = colour;

    /// <summary>Further games are announced and count from then on.</summary>
    private IEnumerator<Wait> AddRounds(bool isLineWin)
    {
        SetButton(SpinBtnState.Disable);
        if (isLineWin)
        {
            yield return 2;
        }

        Wins.ScatterExtraShow(false);
        yield return .86f;
        Wins.ScatterExtraLoop();
        if (!isLineWin && Data.decWinNum > 0)
        {
            Game.ShowWin(Data.decWinNum, adds: true);
            yield return WinIsShown();
        }

        Music.Source.Volume = 0;
        Hub.soundSystemCommon_Slot.Play(SlotCommonAudioSource.SE_Slot_Alarm);
        yield return 1;
        Wins.WinSymbolInit();
        Screen.extraFGBoard.Show(FreeCount.ExtraRound);
        yield return Screen.extraFGBoard.Answer();
        Game.FoldExtraRounds();
        Count(FreeCount.CurrRound);
        yield return 1;
        _ = Screen.extraFGBoard.Close();
        Music.ResumeOriVolume();
    }
}
