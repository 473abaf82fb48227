/*
 * Writes the outcome of a step into its reply. Open, Spin and Collect call Tell last, when the
 * state already holds the result, and hand it lamps and panels as they stood before. Tell has
 * Progress turn old and new panels into counts by symbol, and TellHits list what led into the
 * wheel and the free games. None of these methods changes the state; they read what the step has
 * left there.
 */
namespace Kavora.Cluster.G041;

internal sealed partial class G041Rules
{
    private static Gs.CommonProgressScreenG041.Types.SymbolCount CountsOf(int[] panels)
    {
        // The index starts at 0 for blue and the key is the wisp's id: panels [2, 3, 3, 3] become
        // 5: 2, 6: 3, 7: 3 and 8: 3.
        var counts = new Gs.CommonProgressScreenG041.Types.SymbolCount();
        foreach (var (colour, count) in panels.Index())
        {
            counts.SymbolIdMap[colour + Blue + ToWisp] = count;
        }

        return counts;
    }

    /// <summary>The panels of each bet. Most have never been played and share what they tell.</summary>
    private Gs.CommonProgressScreenG041.Types.CollectSymbol CountsOfBets(G041State own)
    {
        // These are the numbers that Own gives to a new level.
        int[] untouched = [0, _table.FirstWilds, _table.FirstWilds, _table.FirstWilds];
        var shared = CountsOf(untouched);
        var saved = new Gs.CommonProgressScreenG041.Types.CollectSymbol();
        foreach (var (level, panels) in own.Wilds)
        {
            // Several levels can point to the one shared message, so an entry must be replaced and
            // not changed in place.
            saved.BetLvMap[level] = panels.AsSpan().SequenceEqual(untouched) ? shared : CountsOf(panels);
        }

        return saved;
    }

    /// <param name="before">Lamps and panels as they stood before this step.</param>
    private void Tell(Round round, G041State own, (int Lights, int[] Panels) before)
    {
        decimal bet = BetOf(round, own);
        var reply = round.Reply;
        // TurnWheel has set Free before this runs, so the reply to the wheel already gives the
        // strips of the free games.
        round.Give(own.Free is { IsOver: false } ? _freeStrips : _baseStrips);
        var panels = new Gs.CommonProgressScreen
        {
            ProgressScreenType = Gs.EnumProgressScreenType.ProgressScreenG041,
            ProgressScreenG041 = Progress(own, before),
        };
        reply.ProgressScreenList = new Gs.CommonProgressScreenList { List = { panels } };
        TellHits(reply, own);
        // The message is built anew on each step; the list that CollectWisps has put into the old
        // one is carried over, or it would be lost.
        reply.G041ExtraInfo = new Gs.G041ExtraInfo
        {
            ReelActionList = reply.G041ExtraInfo?.ReelActionList,
            FgCommonInfo = own.Free?.ToMessage(own.FreeKind),
            MapGameAvgbet = Coins.Text(bet),
            FgExtraInfo = own.Colour == 0 ? null : new Gs.G041FreeGameInfo
            {
                UseSymbolId = own.Colour + ToWisp,
                MainGroupList = { own.Boost == NoLetters ? 1 : 0 },
                WildReelIdxList = { own.Boost == WithWildReel ? [WildReel] : Array.Empty<int>() },
            },
            JpBaseEachPrize = { Coins.Texts(bet, Facts.Jackpots) },
            JpRandEachPrize = { Coins.Texts(bet, round.Jackpots) },
        };
    }

    /// <summary>Until its end a round tells what has opened its wheel, and which games the wheel has opened.</summary>
    private static void TellHits(Gs.APISpinResponse reply, G041State own)
    {
        reply.LastHitGameRec.Clear();
        if (own.Lanterns is not { } lanterns)
        {
            return;
        }

        // Lanterns holds no points when a full panel opened the wheel, but it isn't null then, so
        // the wheel is still told.
        var slot = new Gs.CommonHitSlot { Base = new() { GameType = own.WheelKind }, WinTable = Gs.WinScreenTable.Parser.ParseFrom(lanterns) };
        var wheel = new Gs.CommonHit { HitType = Gs.EnumHitType.HitSlot, HitSlot = slot };
        reply.LastHitGameRec[(int)Gs.EnumGameType.GameBase] = new() { ScreenHit = new() { List = { wheel } } };
        // Free is set when the wheel is turned; until then the wheel has opened nothing to tell.
        if (own.Free is not null)
        {
            var games = new Gs.CommonHit { HitType = Gs.EnumHitType.HitBase, HitBase = new() { GameType = own.FreeKind } };
            reply.LastHitGameRec[(int)own.WheelKind] = new() { RoundHit = new() { List = { games } } };
        }
    }

    /// <summary>The last free game tells already how panels and lamps stand after its collect.</summary>
    private Gs.CommonProgressScreenG041 Progress(G041State own, (int Lights, int[] Panels) before)
    {
        bool isOver = own.Free is { IsOver: true };
        // Thrown wilds are added back for the collect count: a blue panel of 5 that throws all 5
        // while one wisp lands begins at 5, collects to 6, and runs to 1.
        var progress = new Gs.CommonProgressScreenG041
        {
            ProgressScreenLight = new()
            {
                LightNumList = { LightWheelState.AllLights },
                BeginNowNum = before.Lights,
                RunNowNum = own.Lights,
                EndNowNum = isOver ? own.Lights % LightWheelState.AllLights : own.Lights,
            },
            SaveCollectSymbolMap = CountsOfBets(own),
            BeginSymbolSave = CountsOf(before.Panels),
            CollectSymbolSave = CountsOf([.. own.Panels.Zip(own.Thrown, (left, thrown) => left + thrown)]),
            RunSymbolSave = CountsOf(own.Panels),
            EndSymbolSave = CountsOf(own.Panels),
        };
        if (isOver)
        {
            // This changes the end count alone, because the run count is a separate message.
            progress.EndSymbolSave.SymbolIdMap[own.Colour + ToWisp] = _table.FirstWilds;
            // Replaced, since the entry may be the message that untouched levels share.
            progress.SaveCollectSymbolMap.BetLvMap[own.BetLevel] = progress.EndSymbolSave;
        }

        return progress;
    }
}
