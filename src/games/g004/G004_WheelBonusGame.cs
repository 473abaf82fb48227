/*
 * Plays the wheel bonus from the first turn to the board that pays it. Play repeats one turn at a
 * time, big or small as the server's map says, until the map names no further wheel or picks have
 * been won; picks are then played with the hub's pick game. Collect chooses the board by how the
 * bonus ended and goes back to the base game. No progress is kept here: Map and Data are read
 * afresh after each reply, which is also what lets Restore and Play take up a bonus in the middle.
 */
using static Kavora.Games.G004.G004_MainUICtrl;
using EnumWheelType = Pb.GsProtocol.TessivarExtraInfo.Types.EnumWheelType;
using Music = Kavora.Games.G004.G004_SoundSystem.Music;
using Sound = Kavora.Games.G004.G004_SoundSystem.Sound;

namespace Kavora.Games.G004;

/// <summary>The big wheel, the small wheel that follows it, and the tokens or the board that end the bonus.</summary>
public sealed class G004_WheelBonusGame : SlotFeature
{
    private const float ResultStays = 2;
    private const float BeforeSmallWheel = 2;
    private const float AfterLastLeaf = 1;

    /// <summary>Who stands by each jackpot's board, the smallest first.</summary>
    private static readonly string[] JackpotFigures = ["badger", "hedgehog", "squirrel", "stag"];

    private readonly G004_WheelUICtrl _wheelUICtrl;
    private readonly AskingBoard[] _collectUIInBig;
    private readonly AskingBoard _collectUIInCoin;
    private readonly AskingBoard _collectUIInPick;
    private readonly AskingBoard _spinAgain;

    public G004_WheelBonusGame(Node node, G004_GameManager hub, G004_WheelUICtrl wheels)
        : base(node)
    {
        (Hub, _wheelUICtrl) = (hub, wheels);
        var boards = hub.Boards;
        // The place in this array is the jackpot level that CollectJackpot looks up, so the
        // figures must stay in the order of the levels.
        _collectUIInBig = [.. JackpotFigures.Select(figure => boards.Add("jackpot", BoardStyle.Jackpot(figure) with { Sound = Sounds.Entry(Sound.HitJP), Call = JackpotCall.Nobody, RollTime = 0 }))];
        var (coins, picks) = (Sounds.Entry(Sound.WheelCoinsResultBoard), Sounds.Entry(Sound.PickGameRsultBoard));
        _collectUIInCoin = boards.Add("wheel-coins", BoardStyle.Win("squirrel", "g004_on_the_wheels") with { Sound = coins, RollTime = 0 });
        _collectUIInPick = boards.Add("wheel-picks", BoardStyle.Win("falling-token", "g004_in_the_leaves") with { Sound = picks, RollTime = 0 });
        _spinAgain = boards.Add("wheel-so-far", new BoardStyle("squirrel", "slot_you_win", "g004_spin_again", null) { RollTime = 0, GoesAfter = ResultStays });
    }

    protected override G004_GameManager Hub { get; }

    protected override G004_GameData Data => Hub.gameData;

    private G004_SoundSystem Sounds => Hub.soundSys;

    /// <summary>
    /// Read anew on each use, so its values can change across a wait. With no wheel data yet, an
    /// empty map stands in for null.
    /// </summary>
    private Gs.TessivarWheelMap Map => Data.extraInfo.WheelmapInfo ?? new();

    protected override IEnumerator<Wait> Intro() => Hub.mainUICtrl.PassageTo(GameState.WheelBonus).Play(ShowWheels);

    protected override void Restore()
    {
        if (Data.HasPicks)
        {
            ShowPickGame();
        }
        else
        {
            ShowWheels();
        }
    }

    protected override IEnumerator<Wait> Play()
    {
        // Each pass plays one turn, whose reply moves NextWheelType on. A bonus resumed with its
        // picks already won skips the loop.
        while (!Data.HasPicks && Map.NextWheelType != EnumWheelType.None)
        {
            Sounds.KeepPlaying(Music.WheelBonus);
            yield return Wait.For(Map.NextWheelType == EnumWheelType.WheelBig ? SpinBig() : AutoSpinSmall());
        }

        Sounds.Stop(Music.WheelBonus);
        // If the last pick was answered before the player came back, there is nothing to play and
        // Collect follows at once.
        if (Data.HasPicks && Data.Picks.NowPickgameTimes < Data.pickGameTotalTimes)
        {
            // After Restore the pick scene is already up, so the passage to it is left out.
            if (Hub.Stage.Feature != SlotStage.Pick)
            {
                yield return Wait.For(Hub.mainUICtrl.PassageOfPicks().Play(ShowPickGame));
            }

            yield return Wait.For(Hub.pickGame.Play(AfterLastLeaf));
            Sounds.Stop(Music.PickGame);
        }
    }

    protected override IEnumerator<Wait> Collect()
    {
        // Taken once, so that the board and the way home agree on how the bonus ended.
        bool hasPicks = Data.HasPicks;
        yield return Wait.For(
            hasPicks ? Collect(_collectUIInPick, G004_GameData.Amount(Data.Picks.WinCoins))
            : Map.NowWheelType == EnumWheelType.WheelBig ? CollectJackpot()
            : _collectUIInCoin.Collect(G004_GameData.Amount(Map.WheelgameWinCoins)));
        _wheelUICtrl.PutSmallAway();
        Hub.mainUICtrl.RaiseBar();
        var home = hasPicks ? Hub.mainUICtrl.PassageOfPicks(Sound.WheelBonusCutScene) : Hub.Stage.PassageHome()!;
        yield return Wait.For(home.Play(ShowBaseGame));
    }

    private void ShowWheels()
    {
        Hub.mainUICtrl.SwiftBG(GameState.WheelBonus);
        _wheelUICtrl.InitWheel(Map);
    }

    private void ShowPickGame()
    {
        _wheelUICtrl.CloseWheel();
        Hub.mainUICtrl.SwiftBG(GameState.PickGame);
    }

    private void ShowBaseGame()
    {
        _wheelUICtrl.CloseWheel();
        Hub.mainUICtrl.SwiftBG(GameState.BaseGame);
    }

    private IEnumerator<Wait> SpinBig()
    {
        var wheel = _wheelUICtrl.bigWheel;
        wheel.Light(false);
        yield return Wait.For(wheel.AskForSpin());
        Sounds.Play(Sound.WheelBtnSound);
        // The index is passed as a function because the slice is known only when the reply to this
        // turn is in.
        yield return Wait.For(Turn(wheel, () => Map.BigWheelIndex, Sound.BigWheelWin));
        // By now the reply has replaced the map, so NextWheelType names the small wheel that
        // follows, or None when the big wheel has ended the bonus.
        if (Map.NextWheelType != EnumWheelType.None)
        {
            _wheelUICtrl.TransferToSmallWheel(Map, Map.NextWheelType);
            Sounds.Play(Sound.SmallWheelOpen);
        }
    }

    private IEnumerator<Wait> AutoSpinSmall()
    {
        yield return BeforeSmallWheel;
        // The wheel is looked up before Turn sends its step, while NextWheelType still names the
        // one about to turn. After the wait the same property tells what comes next.
        yield return Wait.For(Turn(_wheelUICtrl.SmallWheelOf(Map.NextWheelType), () => Map.SmallWheelIndex, Sound.WheelPrizeHit));
        // Another wheel follows, so the coins so far are shown on a board that leaves by itself,
        // and the big wheel is brought back for the next pass of Play.
        if (Map.NextWheelType != EnumWheelType.None)
        {
            _spinAgain.ShowPrize(G004_GameData.Amount(Map.WheelgameWinCoins));
            yield return _spinAgain.Answer();
            _ = _spinAgain.Close();
            _wheelUICtrl.ShowWon(Map);
            _wheelUICtrl.TransferToBigWheel(Map);
            yield return 1;
        }
    }

    private IEnumerator<Wait> Turn(TurningWheel wheel, Func<int> drawn, Sound rests)
    {
        // The step goes out before the wheel starts, and the wheel is given the link along with
        // the function that reads the drawn slice.
        Link.SendStep();
        yield return Wait.For(wheel.Turn(Link, drawn, Sounds.Entry(Sound.WheelRunning)));
        Sounds.Play(rests);
        yield return ResultStays;
    }

    /// <summary>A slice that names no jackpot is collected on the board for coins, so that the player can go on.</summary>
    private IEnumerator<Wait> CollectJackpot()
    {
        decimal prize = G004_GameData.Amount(Map.BigWheelGridCoinInfo[Map.BigWheelIndex]);
        // The same index reads both the amount and the name of the slice. A name that is no
        // jackpot gives a negative level, which must not reach the array of boards.
        int level = JackpotNames.IndexIn(Map.BigWheelGridNameInfo[Map.BigWheelIndex]);
        if (level < 0)
        {
            World.Log.Error("FALSE TYPE IN WHEEL GAME", this);
            return Collect(_collectUIInCoin, prize);
        }

        return Collect(_collectUIInBig[level].Dress(level), prize);
    }

    /// <summary>Coins of earlier turns are collected with the prize, and named below it.</summary>
    private IEnumerator<Wait> Collect(AskingBoard board, decimal prize)
    {
        // With 500 won in all and a prize of 300, the caption names 200 more. When nothing is left
        // over, the style's own caption is set again, so that the board doesn't keep the text of
        // an earlier bonus.
        decimal more = Data.decCollectGameWin - prize;
        return (more > 0 ? board.Caption("g004_and_wheels", RuleFacts.Text(more)) : board.Caption(board.Style.Caption)).Collect(prize);
    }
}
