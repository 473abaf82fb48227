using Sound = Kavora.Games.G016.G016_SoundSystem.Sound;

namespace Kavora.Games.G016;

/// <summary>What the landed reels mean: the prize of the sixth reel, cats that break, coins for the meter.</summary>
public sealed partial class G016_SlotMainGame
{
    private const int CoinsForFreeGames = 5;

    private bool IsJackpotNamed => Data.collectGameType == Gs.EnumCollectGameType.CollectG016Fastjp;

    /// <summary>The name of the jackpot that the sixth reel has won; nothing where that reel was not told.</summary>
    public string? GetFastJP() => Data.extraInfo.FastGameList is null
        ? null
        : Data.FastGames.FirstOrDefault(game => game.FastGameJp is not null)?.FastGameJp.Jp ?? FeatureHub.JPTYPE_NULLJP;

    public uint GetFastJP_Multiple() => Data.FastGames.FirstOrDefault(game => game.FastGameMultiple is not null)?.FastGameMultiple.XOdds ?? 1;

    /// <summary>What the coin or cat of the sixth reel carries; empty when it shows neither.</summary>
    public string GetFastJP_Coin() => Data.FastGames.FirstOrDefault(game => game.FastGameSymbol is not null)?.FastGameSymbol.Symbol.ExtraInfo ?? "";

    protected override IEnumerator<Wait> BeforeWins()
    {
        yield return Wait.For(ShowFastPrize());
        if (Data.HasToCollect(Gs.EnumCollectGameType.CollectG016Fastjp))
        {
            yield return Wait.For(CollectJackpot());
        }

        yield return Wait.For(Hub.bInFreeGame ? BreakCats() : base.BeforeWins());
    }

    /// <summary>A multiplier flashes only when there is something to multiply.</summary>
    private IEnumerator<Wait> ShowFastPrize()
    {
        bool hasWon = Data.decWinNum > 0 || WinSymbols.FacesOf(symbol => symbol == Cat).Count > 0 || WinSymbols.FacesOf(symbol => symbol == Coin).Count >= CoinsForFreeGames;
        if (GetFastJP_Multiple() > 1 && hasWon)
        {
            Fast.Flash(true);
            Sounds.Play(Sound.G016_SE_FGIntroMultiplying);
            yield return 1;
        }
        else if (Fast.HasSymbol)
        {
            Fast.Flash(true);
            if (Hub.bInFreeGame)
            {
                Sounds.Play(Sound.G016_SE_S1Stop);
                yield return .8f;
                Fast.Flash(false);
            }
        }
    }

    /// <summary>The jackpot is collected before anything else of the spin is shown, and goes straight to the player's coins.</summary>
    private IEnumerator<Wait> CollectJackpot()
    {
        decimal win = Data.decCollectGameWin;
        Fast.Flash(true);
        yield return 1;
        yield return Wait.For(Hub.panelManager.ShowFastJackpotCollect(win, GetFastJP() ?? ""));
        Hub.barTopGame.AddUserMoneyAnimation(win, 1);
        yield return .5f;
    }

    /// <summary>Breaks the cats once all have landed: one after another, that of the sixth reel last; then a multiplier comes over all of them.</summary>
    private IEnumerator<Wait> BreakCats()
    {
        yield return Wait.While(() => Wins.Figures.IsLanding);
        var cats = Wins.CellsWith(Cat);

        foreach (var (face, place) in cats)
        {
            Sounds.Play(Sound.G016_SE_S1Break);
            yield return Wait.For(Wins.BreakCat(face, place));
            Data.decWinNum += SymbolInfo.Read(face.sExtraInfo).BonusCoins;
        }

        if (GetFastJP_Multiple() is > 1 and var times && cats.Count > 0)
        {
            Sounds.Entry(Sound.G016_SE_Multiplying).PlayWithDelay(G016_NekoAni.BeforeBonus);
            cats.ForEach(cat => Wins.vecCatAni[cat.Place].ShowBonusNekoAni(times));
            yield return .5f;
        }
    }
}
