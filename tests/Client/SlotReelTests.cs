/*
 * Drives slot reels step by step and checks where, when and in what order they land, and which
 * pictures they show. Make builds a reel of a named kind with seven faces and shared measures; Row
 * and Grid place such reels in a manager and wrap it in a ReelStopTiming. Single-reel tests call
 * Spin and then ReelUpdate until m_bReelStop, while manager tests call Spin and Step on the
 * timing. Loops have a step limit or a fixed count, so a reel that never rests fails instead of
 * hanging.
 */
using Kavora.Client;
using Kavora.Host;

namespace Kavora.Tests.Client;

[Collection("client")]
public sealed class SlotReelTests : IDisposable
{
    private const int Faces = 7;
    /// <summary>
    /// Added to a symbol's id to name its tall picture: 9 becomes 109.
    /// </summary>
    private const int Tall = 100;
    /// <summary>
    /// The two distances cancel out, so the bounce leaves no offset from the resting place.
    /// </summary>
    private static readonly float[] Bounce = [.25f, -.25f];

    private readonly ClientRun _run = new();

    public static TheoryData<string> Kinds =>
        ["plain", "text", "curve", "coin", "big", "long", "long text", "long double"];

    private World World => _run.World;

    public void Dispose() => _run.Dispose();

    [Theory]
    [MemberData(nameof(Kinds))]
    public void Whatever_the_moment_of_the_stop_a_reel_ends_on_its_result(string kind)
    {
        // Tries an immediate stop at steps 0, 4, 8 and so on, to hit starting, looping and landing
        // alike. The last value, 80, stands for no immediate stop, so that pass lands by itself.
        for (int stop = 0; stop <= 80; stop += 4)
        {
            var reel = Make(kind);
            var calls = new List<string>();
            reel.m_actWaitStopOver = _ => calls.Add("landed");
            // Records the flag at the moment of the call: the expected "rests False" means that
            // the callback runs before m_bReelStop is set.
            reel.m_actStopOver = _ => calls.Add($"rests {reel.m_bReelStop}");
            reel.m_vecReelResultSymbol = Symbols(1, 2, 3, 3, 3, 4, 5);
            reel.Spin();
            reel.m_bCanCountChangeSymbol = true;
            for (int step = 0; !reel.m_bReelStop; step++)
            {
                Assert.True(step < 400, $"{kind} never rests");
                if (step == stop && stop < 80)
                {
                    // May come while the reel is already landing through the branch below; the
                    // result and the calls must be the same.
                    reel.StopReelImmediately();
                }
                else if (reel.reelStep == ReelData.ReelStep.Loop && reel.m_iChangeSymbolCount >= 10)
                {
                    reel.SetReelStep(ReelData.ReelStep.SetResult);
                }

                reel.ReelUpdate();
            }

            Assert.Equal([1, 2, 3, 3, 3, 4, 5], reel.Faces.Select(face => face.m_iReelFaceSymbol));
            Assert.Equal(["landed", "rests False"], calls);
            for (int i = 0; i < Faces; i++)
            {
                // Face 0 is the top one: -3.6 + 6 * 1.2 = 3.6, down to -3.6 for face 6. Four
                // decimals leave room for float rounding.
                Assert.Equal(reel.Data.m_fStopPosOri + (Faces - 1 - i) * reel.Data.m_fReelFaceHeight, reel.Faces[i].Node.LocalPosition.Y, 4);
                Assert.Equal(i, reel.Faces[i].SortingOrder);
            }
        }
    }

    [Theory]
    [MemberData(nameof(Kinds))]
    public void A_reel_without_a_result_says_so_and_lands_on_what_it_shows(string kind)
    {
        var reel = Make(kind);
        reel.Spin();
        for (int step = 0; !reel.m_bReelStop; step++)
        {
            Assert.True(step < 400, $"{kind} never rests");
            if (step == 30)
            {
                // Asks for the landing although m_vecReelResultSymbol was never filled. The reel
                // must still come to rest and log exactly one error.
                reel.SetReelStep(ReelData.ReelStep.SetResult);
            }

            reel.ReelUpdate();
        }

        Assert.Single(_run.Errors);
    }

    /// <summary>Pictures are ids; a tall one is its id plus 100, a hidden face is -1.</summary>
    [Theory]
    [InlineData("big", "1 2 3 4 9 9 9", "-1 102 -1 -1 -1 -1 109", "-1 102 -1 -1 -1 -1 109")]
    [InlineData("big", "9 9 1 2 3 4 5", "-1 109 -1 -1 -1 -1 -1", "-1 109 -1 -1 -1 -1 -1")]
    [InlineData("big", "1 1 1 5 6 5 2", "-1 -1 101 -1 -1 105 -1", "-1 -1 101 -1 -1 105 -1")]
    [InlineData("big", "1 1 9 9 9 9 9", "-1 101 -1 -1 109 -1 -1", "-1 101 -1 -1 109 -1 -1")]
    [InlineData("long", "1 2 3 4 9 9 9", "1 2 3 4 -1 -1 109", "1 2 3 4 -1 -1 109")]
    [InlineData("long", "1 2 3 4 5 9 9", "1 2 3 4 5 9 9", "1 2 3 4 5 9 9")]
    [InlineData("long", "1 1 9 9 9 9 9", "1 1 9 9 -1 -1 109", "1 1 -1 -1 109 9 9")]
    [InlineData("long", "4 4 4 7 7 7 4", "4 4 4 -1 -1 107 4", "4 4 4 -1 -1 107 4")]
    public void A_run_of_equal_symbols_is_one_tall_picture(string kind, string symbols, string landed, string shown)
    {
        var reel = Make(kind);
        reel.m_vecReelResultSymbol = Symbols([.. symbols.Split(' ').Select(int.Parse)]);
        reel.Spin();
        for (int i = 0; i < 9; i++)
        {
            reel.ReelUpdate();
        }

        // Landing groups a run from the bottom up. In "1 1 9 9 9 9 9" the lowest three 9s become
        // one 109, drawn by the last face of the three, and the two above stay single. For the
        // long kind only 7 and 9 merge, and a run of two does not. For the big kind 5 and 6 count
        // as equal, so 5 6 5 is one run.
        reel.StopReelImmediately();
        Assert.Equal(landed, Pictures(reel));
        if (reel is BigSymbol_Reel big)
        {
            // Faces count from the top, so the last enabled one is the lowest picture on the reel.
            Assert.Equal(big.m_vecReelFace.FindLastIndex(face => face.m_spSymbol.Enabled), big.lShowReelFaceID[0]);
        }

        // Filling the faces directly groups from the top down, so the same five 9s give 109 on
        // face 4 and two single 9s below it.
        reel.SetReelFaceInit(reel.m_vecReelResultSymbol);
        Assert.Equal(shown, Pictures(reel));
    }

    [Fact]
    public void Reels_land_from_the_left_and_a_held_one_runs_longer()
    {
        var row = new ReelMgr(new Node(World.Root))
        {
            m_vecReel = [.. Enumerable.Range(0, 4).Select(_ => (Reel)Make("plain"))],
            m_iCanShowStopTimes = 3,
            m_iFirstStopTimes = 8,
            m_iRestStopTimes = 4,
            m_iFocusStopTimes = 30,
        };
        bool replied = false;
        int canStopAt = -1;
        int step = 0;
        var landed = new List<int>();
        var held = new List<int>();
        var timing = new ReelStopTiming(row)
        {
            MayLand = () => replied,
            CanStop = () => canStopAt = canStopAt < 0 ? step : canStopAt,
            FocusBegins = reel =>
            {
                held.Add(reel);
                // The return value names the next reel to hold: after 2 comes 3, and -1 ends it.
                return reel == 2 ? 3 : -1;
            },
        };
        timing.Spin();
        for (int i = 0; i < row.Count; i++)
        {
            row.m_vecReel[i].m_iReelNum = i;
            row.m_vecReel[i].m_actWaitStopOver = _ => landed.Add(step);
            // Results are set after the spin has begun, so the reels must turn without them for a
            // while.
            row.SetReelResultSymbol(i, Symbols(1, 2, 3, 4, 5, 6, 7));
        }

        for (; !row.CheckReelStop(3); step++)
        {
            if (step == 60)
            {
                replied = true;
                row.m_iFocusReel = 2;
            }

            timing.Step();
            Assert.True(step < 1000);
        }

        Assert.Equal(60, canStopAt);
        Assert.Equal([2, 3], held);
        // A face 1.2 high moving .33 a step passes in about 3.6 steps. Four faces thus take some
        // 15 steps and thirty some 109, and the bounds of 30 and 60 tell an ordinary wait from a
        // held one.
        Assert.True(landed[0] > 60 && landed[1] - landed[0] < 30 && landed[2] - landed[1] > 60 && landed[3] - landed[2] > 60, string.Join(' ', landed));
    }

    [Theory]
    [InlineData("plain")]
    [InlineData("text")]
    [InlineData("delayed")]
    [InlineData("curve")]
    [InlineData("coin")]
    [InlineData("big")]
    [InlineData("long")]
    [InlineData("long text")]
    [InlineData("long double")]
    [InlineData("plain cells")]
    [InlineData("plain titanex")]
    [InlineData("text cells")]
    public void Every_manager_lands_its_reels_from_the_left_each_on_its_own_result(string kind)
    {
        // The delayed manager is filled with text reels, and the last arm serves "text cells".
        var (timing, reels) = kind switch
        {
            "plain" => Row(new ReelMgr(New()), kind),
            "text" => Row(new Text_ReelMgr(New()), kind),
            "delayed" => Row(new Text_Delay_ReelMgr(New()) { etWait = new EasingTimer(New()), m_StartReelDelayTime = .2f, m_bWaitDelayTime = true }, "text"),
            "curve" => Row(new Curve_Spr_Text_ReelMgr(New()), kind),
            "coin" => Row(new Obj_ReelMgr(New()), kind),
            "big" => Row(new BigSymbol_ReelMgr(New()), kind),
            "long" => Row(new LongSymbol_ReelMgr(New()), kind),
            "long text" => Row(new LongSymbol_Text_ReelMgr(New()), kind),
            "long double" => Row(new LongSymbol_TextDouble_ReelMgr(New()), kind),
            "plain cells" => Grid(node => new ReelMgr_Voltaris(node), "plain"),
            "plain titanex" => Grid(node => new ReelMgr_Titanex(node), "plain"),
            _ => Grid(node => new Text_ReelMgr_Voltaris(node), "text"),
        };
        var landed = new List<ReelBase>();
        reels.ForEach(reel => reel.m_actWaitStopOver = _ => landed.Add(reel));
        float rest = reels[0].Faces[0].Node.LocalPosition.Y;
        timing.Spin();
        timing.Step();
        // After one step the delayed manager has started just its first reel, and the others have
        // started all of theirs.
        Assert.Equal(kind == "delayed" ? 1 : reels.Count, reels.Count(reel => reel.Faces[0].Node.LocalPosition.Y != rest));

        for (int step = 0; !timing.IsOver; step++)
        {
            Assert.True(step < 1000, "they never rest");
            // Moves the world's time on before each step; the delayed manager waits on a timer.
            World.RunFrame();
            timing.Step();
        }

        // Equal lists mean that each reel landed once and in order; in a grid that order goes down
        // one column and then the next.
        Assert.Equal(reels, landed);
        // Each reel has its own number in the middle of its result, so results given to the wrong
        // reel would show.
        Assert.All(reels, (reel, i) => Assert.Equal(Result(i).Select(symbol => symbol.Id), reel.Faces.Select(face => face.m_iReelFaceSymbol)));
    }

    [Fact]
    public void The_reels_of_a_second_set_follow_those_of_the_first_at_the_same_pace()
    {
        // ToArray matters: without it, each pass over rows would build new reels.
        var rows = Enumerable.Range(0, 2).Select(_ => new ReelMgr(new Node(World.Root))
        {
            m_vecReel = [.. Enumerable.Range(0, 3).Select(_ => (Reel)Make("plain"))],
            m_iFirstStopTimes = 8,
            m_iRestStopTimes = 4,
        }).ToArray();
        int step = 0;
        var landed = new List<int>();
        foreach (var reel in rows.SelectMany(row => row.m_vecReel))
        {
            reel.m_vecReelResultSymbol = Symbols(1, 2, 3, 4, 5, 6, 7);
            reel.m_actWaitStopOver = _ => landed.Add(step);
        }

        var sets = new JointStopTiming(
            new ReelStopTiming(rows[0]) { MayLand = static () => true },
            new ReelStopTiming(rows[1]) { MayLand = static () => true, Before = rows[0] });
        for (sets.Spin(); !sets.IsOver; step++)
        {
            Assert.True(step < 1000);
            sets.Step();
        }

        Assert.Equal(6, landed.Count);
        // The gap between the third and fourth landing crosses from one set to the other and must
        // match the first gap within two steps, like the rest.
        Assert.All(landed.Zip(landed.Skip(1), (one, next) => next - one), between => Assert.InRange(between, landed[1] - landed[0] - 2, landed[1] - landed[0] + 2));
    }

    [Fact]
    public void Columns_of_a_grid_land_together_and_the_last_cell_ends_the_spin()
    {
        var grid = new Text_ReelMgr_Titanex(new Node(World.Root)) { iFirstStopTimes = 5, iRestStopTimes = 4 };
        for (int column = 0; column < 3; column++)
        {
            grid.vecReelGroup.Add(new() { vecReel = [.. Enumerable.Range(0, 3).Select(_ => (Text_Reel)Make("text"))] });
        }

        for (int i = 0; i < 9 * Faces; i++)
        {
            // Splits one counter into column, cell and face. For i = 40, 40 / 7 is 5, so column 1
            // and cell 2, and 40 % 7 gives face 5. Each cell gets a single 8, on face 2.
            grid.SetReelFaceResultSymbol(i / Faces / 3, i / Faces % 3, i % Faces, new Gs.ReelSymbol { Id = i % Faces == 2 ? 8 : 0 });
        }

        var landed = new List<int>();
        int step = 0;
        foreach (var reel in grid.vecReelGroup.SelectMany(group => group.vecReel))
        {
            reel.m_actWaitStopOver = _ => landed.Add(step);
        }

        var timing = new ReelStopTiming(grid) { MayLand = () => true };
        timing.Spin();
        for (; !grid.CheckFinalReelStop(); step++)
        {
            timing.Step();
            Assert.True(step < 1000);
        }

        // Groups landings by step: three steps with three cells each, one per column.
        Assert.Equal([3, 3, 3], landed.GroupBy(at => at).Select(together => together.Count()));
        Assert.Equal(9, grid.TotalNumberOfSymbol(8, 1));
        Assert.Equal(0, grid.TotalNumberOfSymbol(8, 3));
    }

    [Fact]
    public void Turning_reels_allocate_nothing()
    {
        var reel = Make("text");
        reel.Spin();
        // Warms the reel up first, so that one-time allocations fall outside the measured hundred
        // steps. No result is set and no stop is asked for, so it keeps turning.
        for (int i = 0; i < 100; i++)
        {
            reel.ReelUpdate();
        }

        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < 100; i++)
        {
            reel.ReelUpdate();
        }

        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    private static Google.Protobuf.Collections.RepeatedField<Gs.ReelSymbol> Symbols(params int[] ids) =>
        [.. ids.Select(id => new Gs.ReelSymbol { Id = id })];

    /// <summary>
    /// Reel 2, for example, gets 1 2 2 2 2 4 5, and reel 0 gets 1 2 0 0 0 4 5.
    /// </summary>
    private static Google.Protobuf.Collections.RepeatedField<Gs.ReelSymbol> Result(int reel) => Symbols(1, 2, reel, reel, reel, 4, 5);

    /// <summary>
    /// Reads the enabled sprites and not the symbol ids, so it tells what is seen.
    /// </summary>
    private static string Pictures(ReelBase reel) => string.Join(' ', reel.Faces.Select(face => face.m_spSymbol.Enabled ? face.m_spSymbol.Picture.Name : "-1"));

    private (IStopTiming, List<ReelBase>) Row<TReel>(ReelRow<TReel> row, string kind)
        where TReel : ReelBase
    {
        (row.m_iFirstStopTimes, row.m_iRestStopTimes) = (8, 4);
        for (int i = 0; i < 3; i++)
        {
            row.m_vecReel.Add((TReel)Make(kind));
            row.SetReelResultSymbol(i, Result(i));
        }

        return (new ReelStopTiming(row) { MayLand = () => true }, [.. row.m_vecReel]);
    }

    private (IStopTiming, List<ReelBase>) Grid<TReel>(Func<Node, ReelGrid<TReel>> manager, string kind)
        where TReel : ReelBase
    {
        TReel[] cells = [.. Enumerable.Range(0, 4).Select(_ => (TReel)Make(kind))];
        var grid = manager(New());
        (grid.iFirstStopTimes, grid.iRestStopTimes) = (8, 4);
        // Four cells become two columns of two; i / 2 and i % 2 below must follow the same split.
        grid.vecReelGroup.AddRange(cells.Chunk(2).Select(column => new ReelGrid<TReel>.ReelGroup { vecReel = [.. column] }));
        for (int i = 0; i < cells.Length; i++)
        {
            grid.SetReelResultSymbol(i / 2, i % 2, Result(i));
        }

        return (new ReelStopTiming(grid) { MayLand = () => true }, [.. cells]);
    }

    /// <summary>
    /// Pairs each kind of reel with the data and face types it needs. The last arm takes "long
    /// double" and any name not listed.
    /// </summary>
    private ReelBase Make(string kind) => kind switch
    {
        "plain" => Make(new Reel(New()), new ReelData(New()), node => new ReelFace(node)),
        "text" => Make(new Text_Reel(New()), new ReelData(New()), node => new Text_ReelFace(node)),
        "curve" => Make(new Curve_Spr_Text_Reel(New()), new Curve_ReelData(New()) { reelMovingCurve = new((0, 1), (2, .2f)) }, node => new Spr_Text_ReelFace(node)),
        "coin" => Make(new Obj_Reel(New()), new ReelData(New()), node => new Obj_ReelFace(node) { m_spSubSymbol = new Sprite(New(), World.Art.White) }),
        "big" => Make(new BigSymbol_Reel(New()) { isIfBigSymbol = true }, new BigSymbol_ReelData(New()) { m_vecReelSprite_Big = Pictures(Tall), sameSymbolID = [5, 6] }, node => new ReelFace(node)),
        "long" => Make(new LongSymbol_Reel(New()) { longSymbolID = [7, 9] }, LongData(), node => new ReelFace(node)),
        "long text" => Make(new LongSymbol_Text_Reel(New()) { longSymbolID = [7, 9] }, LongData(), node => new Text_ReelFace(node)),
        _ => Make(new LongSymbol_TextDouble_Reel(New()) { longSymbolID = [7, 9] }, LongData(), node => new TextDouble_ReelFace(node)),
    };

    private Node New() => new(World.Root);

    /// <summary>
    /// The order must match longSymbolID, 7 and then 9.
    /// </summary>
    private LongSymbol_ReelData LongData() => new(New()) { m_vecReelSprite_Long = [Pictures(Tall)[7], Pictures(Tall)[9]] };

    /// <summary>
    /// Gives twelve pictures named by number, so that the index in the list is the symbol id; ids
    /// in these tests must stay below 12.
    /// </summary>
    private List<Picture> Pictures(int first) =>
        [.. Enumerable.Range(first, 12).Select(id => new Picture($"{id}", World.Art.White.Page, 0, 0, 1, 1, 200, 200))];

    private SymbolReel<TFace, TData> Make<TFace, TData>(SymbolReel<TFace, TData> reel, TData data, Func<Node, TFace> face)
        where TFace : ReelFace
        where TData : ReelData
    {
        data.m_vecReelSprite = Pictures(0);
        data.m_fReelFaceHeight = 1.2f;
        data.m_fStopPosOri = -3.6f;
        // Does not divide the face height evenly, so a landing has to make up a remainder to reach
        // the exact places.
        data.m_fLoopDistanceNormal = .33f;
        data.m_vecStartDistance = [-.1f, .1f, .3f];
        data.m_vecStopDistance = [.. Bounce];
        reel.m_reelData = data;
        // The runs of equal symbols let tall pictures also turn up while the reel is turning.
        reel.m_pbReelSymbolGridle = new Gs.ReelTape { Symbols = { Symbols(1, 1, 1, 2, 2, 2, 9, 9, 9, 9) } };
        for (int i = 0; i < Faces; i++)
        {
            var place = new Node(reel.Node) { LocalPosition = new(0, data.m_fStopPosOri + (Faces - 1 - i) * data.m_fReelFaceHeight) };
            // The sprite is put on the node before the face is built on that node.
            _ = new Sprite(place, data.m_vecReelSprite[0]);
            reel.m_vecReelFace.Add(face(place));
        }

        World.RunFrame();
        return reel;
    }
}
