/*
 * Takes the reply to a spin and decides what is shown while the reels turn: a hit of wilds, a
 * forecast of the wheel, or nothing. SetSpinResponse picks one of them, GiveResults hands the
 * reels the screen from before the wilds, and FocusReel says whether the last reel is held for
 * suspense. Both the forecast and the suspense count reels that show SYMBOL_ID_C1.
 */
using static Kavora.Games.G041.G041_GameManager;
using static Pb.GsProtocol.EnumGameType;

namespace Kavora.Games.G041;

/// <summary>Lets the reels stop on the screen as it is before its wilds, and starts what is shown while they still turn.</summary>
public sealed class G041_Network(Node node, G041_SlotMainGame game) : FeatureNetwork(node)
{
    private const int ForecastPercentage = 30;
    private const int LanternsForSuspense = 2;

    protected override G041_GameManager Hub => game.g041_gameManager;

    public override void SetSpinResponse(Gs.APISpinResponse response)
    {
        base.SetSpinResponse(response);
        var hits = G041_GameData.HitsIn(response.CurrBuffRunList);
        game.isHitWilds = response.CurrGame switch
        {
            GameBase => hits.Exists(hit => hit.Symbol.Id == SYMBOL_ID_W1),
            GameFree or GameSuperfree => hits.Exists(hit => IsWildOfGames(hit.Symbol.Id)),
            _ => false,
        };
        // Needs isHitWilds to be set already, so that the two shows never run for the same reply.
        game.isForecast = response.CurrGame == GameBase && !game.isHitWilds && Foretells(response);
        if (game.isHitWilds)
        {
            Hub.wildHitManager.ShowHitWilds();
        }
        else if (game.isForecast)
        {
            Hub.forecastSystem.ShowForecast();
        }
    }

    /// <summary>Only the last reel is held, and never for wilds that are thrown.</summary>
    protected override int FocusReel(Gs.ReelScreenTable screen)
    {
        // The last reel is left out of the count, as it is the one to wait for. With the symbol on
        // reels 0 and 2 of five, reel 4 is held; on reels 0 and 4 only one counts, and -1 holds
        // none.
        var data = Hub.gameData;
        bool isHeld = !G041_GameData.HitsIn(data.commonBuffList_Run).Exists(hit => hit.Symbol.Id == SYMBOL_ID_W1)
            && ReelsWithLantern(data.currentScreenScoreTable?.Screens.SkipLast(1)) >= LanternsForSuspense;
        return isHeld ? Hub.reelMgr.Count - 1 : -1;
    }

    protected override void GiveResults(Gs.APISpinResponse response)
    {
        if (response.CurrGame is GameBase or GameFree or GameSuperfree)
        {
            Hub.reelMgr.SetResults(response.CurrReelScreenInitTable);
        }
    }

    /// <summary>
    /// A reel counts once however many of the symbols it shows; a missing screen gives 0.
    /// </summary>
    private static int ReelsWithLantern(IEnumerable<Gs.ReelScreen>? reels) =>
        (reels ?? []).Count(reel => reel.Symbols.Any(symbol => symbol.Id == SYMBOL_ID_C1));

    /// <summary>
    /// A forecast comes only when the wheel does follow, but its absence rules nothing out, since
    /// the chance drops many.
    /// </summary>
    private bool Foretells(Gs.APISpinResponse response) =>
        World.Random.Range(0, 100) < ForecastPercentage
        && response.NextGame is GameWheel or GameSuper
        && ReelsWithLantern(response.CurrReelScreenScoreTable?.Screens) >= LanternsForSuspense;
}
