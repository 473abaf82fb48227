using Sound = Kavora.Games.G025.G025_SoundSystem.Sound;

namespace Kavora.Games.G025;

/// <summary>All that is shown on one of the two sets of reels: wins, landings, mines, and the symbols that leave their cells.</summary>
public sealed class G025_WinSymbolSystem : SlotWinSymbols
{
    public const int Scatter = 1;
    public const int Wild = 6;

    private const int OneStick = 2;
    private const int ThreeSticks = 4;
    private const int PlusGem = 5;

    /// <summary>Hidden rows above the window; as many lie below it.</summary>
    private const int HiddenRows = 2;

    private const float ChangeWinTime = 2;
    private const float FlyTime = .5f;
    private const float CollectTime = .55f;
    private const float WildSoundsAfter = .46f;

    private readonly ScreenShake _shake;

    public G025_WinSymbolSystem(ReelsView view, G025_GameManager hub)
        : base(new Node(view.Node, "win-logic"), view, hub, ChangeWinTime)
    {
        (Hub, View) = (hub, view);
        Reels = ReelBuilder.TextReels(view);
        Suspense = new ReelSuspense(view, hub.soundSystem.Entry(Sound.G025_G004_SE_ReadyHand).Source);
        _shake = new ScreenShake(new Node(view.Node, "shake"), view.Node);
        ForecastWin = new G025_ForecastWin(view, hub.Stage.Theme, _shake);
        var mines = view.NewLayer("mines");
        mines.SiblingIndex = view.Shade.Node.SiblingIndex;
        Meters = view.NewLayer("meters");
        var blasts = view.NewLayer("blasts");
        BoomReelAni = [.. Enumerable.Range(0, Reels.Count).Select(reel => new G025_BoomReelAni(mines, blasts, view, hub, reel))];
    }

    private G025_GameManager Hub { get; }

    public ReelsView View { get; }

    public Text_ReelMgr Reels { get; }

    public ReelSuspense Suspense { get; }

    public G025_ForecastWin ForecastWin { get; }

    /// <summary>The layer on which the meters stand while this set is in use.</summary>
    public Node Meters { get; }

    public G025_BoomReelAni[] BoomReelAni { get; }

    public static bool IsTnt(int symbol) => symbol is >= OneStick and <= ThreeSticks;

    /// <summary>Special symbols bounce; a wild does so only where no mine lies over it.</summary>
    public void SpecialStopReelAni(int reel)
    {
        bool isMine = BoomReelAni[reel].MineReel.Active;
        if (Land(reel, symbol => symbol < Wild || symbol == Wild && !isMine).Contains(Wild) && !Hub.TNTmanager.TNT[reel].Open)
        {
            Hub.Delay(WildSoundsAfter, () => Hub.soundSystem.Play(Sound.G025_SE_WILD_Stop));
        }
    }

    public void ShowWheelAppearAni() => Cheer(symbol => symbol == Scatter);

    public bool CheckHaveTNT() => Find(IsTnt).Count > 0;

    public bool CheckAddSpinSymbol() => CellsOf(PlusGem).Count > 0;

    /// <summary>TNT flies to the meter of its reel, which is told how many sticks come.</summary>
    public IEnumerator<Wait> TNT_CollectAni()
    {
        foreach (var ((reel, row), (picture, cell, _)) in Find(IsTnt).Zip(Fire(IsTnt)))
        {
            var meter = Hub.TNTmanager.TNT[reel];
            meter.AddCount += SymbolAt(reel, row) - OneStick + 1;
            Hub.Flights.Send(picture, cell, meter.Mouth, FlyTime);
        }

        Hub.soundSystem.Play(Sound.G025_G017_SE_Mark_CollectLine);
        yield return CollectTime;
    }

    /// <summary>Gems fly to the count of free games and add to it. Nothing waits for them; the next game may have begun.</summary>
    public IEnumerator<Wait> AddSpinCollectAni()
    {
        var bar = Hub.barBottomGame;
        Hub.mainGame.FoldExtraRounds();
        Fire(symbol => symbol == PlusGem).ForEach(gem => Hub.Flights.Send(gem.Picture, gem.Cell, bar.m_txtFreeGameTimes.Node, FlyTime));
        Hub.soundSystem.Play(Sound.G025_SE_TNTBarCharge);
        yield return CollectTime;
        if (Reels.At(Reels.Count - 1).m_bReelStop)
        {
            bar.SetFreeGameTimes(Hub.FreeCount.CurrRound, Hub.FreeCount.MaxRound);
        }

        Hub.soundSystem.Play(Sound.G025_G017_SE_Mark_IntoMeter);
    }

    /// <summary>One bang for each row, when the fuses have burnt down.</summary>
    public IEnumerator<Wait> PlayTNTBoomSound()
    {
        yield return G025_BoomReelAni.FuseTime;
        _shake.Shake(.4f, 9);
        ForecastWin.TrembleOn();
        yield return Wait.For(Hub.soundSystem.PlayRow(Sound.G025_SE_TNTBlast, Sound.G025_SE_TNTBlast06, WindowRows, G025_BoomReelAni.Between));
    }

    /// <summary>What has landed on a mine turns to gold like the rest of it, as the reel pays so. Wheels that have opened a wheel stay.</summary>
    public void TurnToGold(IReadOnlyCollection<int> mines)
    {
        bool isWheelNext = Hub.gameData.nextGameType is Gs.EnumGameType.GameWheel or Gs.EnumGameType.GameSuper;
        foreach (var (reel, row) in Find(symbol => symbol < Wild && !(isWheelNext && symbol == Scatter)).Where(cell => mines.Contains(cell.Reel)))
        {
            Reels.m_vecReel[reel].SetSingleFace(HiddenRows + row, new Gs.ReelSymbol { Id = Wild });
        }
    }
}
