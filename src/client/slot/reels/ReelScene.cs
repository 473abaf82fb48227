/*
 * Turns a view's strips and face sprites into a row of reels that can spin, with or without texts
 * on the faces. Both public methods go the same way: a manager with its wrap counts, distances
 * scaled to the face height, a reel for each strip, and the numbering last, once the list is
 * complete.
 */
namespace Kavora.Client;

/// <summary>Sets reels on the strips of a screen. The pace is the same for all machines; a machine may change it afterwards.</summary>
public static class ReelScene
{
    /// <summary>
    /// A reel's wraps count only from the order that lands the one before it: 12 on the first reel,
    /// then 5 on the second, then 5 on the third. A reel held in suspense needs 30 instead of 5.
    /// </summary>
    private const int FirstStop = 12;
    private const int RestStop = 5;
    private const int FocusStop = 30;
    private const int CanShowStop = 3;

    /// <summary>Reels whose faces carry a text. The reel of jackpot tokens, where there is one, comes last.</summary>
    public static Text_ReelMgr TextReels(ReelsView view)
    {
        var manager = Paced(new Text_ReelMgr(new Node(view.Node, "reel-manager")));
        // These reels share one object, so a later change to it reaches them all.
        var data = Data(view, view.Symbols.Pictures);
        manager.m_vecReel = [.. view.Reels.Select((node, i) => TextReel(node, view.Faces[i], data))];
        if (view.JackpotReel is { } strip)
        {
            var reel = TextReel(strip, view.JackpotFaces, Data(view, [.. TokenKit.Tokens(strip.World).Pictures]));
            // The reel built its faces from this same array in order, so Zip pairs each with its
            // own view.
            var tokens = reel.m_vecReelFace.Zip(view.JackpotFaces).ToDictionary(pair => pair.First, pair => pair.Second);
            reel.actExtra = (face, symbol, _) => tokens[face].ShowToken(symbol.Id);
            manager.m_vecReel.Add(reel);
        }

        // Must follow the adding of the token reel, which would otherwise miss its number; the
        // stop callbacks report it.
        Number(manager);
        return manager;
    }

    /// <summary>Reels that show pictures only.</summary>
    public static ReelMgr Reels(ReelsView view)
    {
        var manager = Paced(new ReelMgr(new Node(view.Node, "reel-manager")));
        var data = Data(view, view.Symbols.Pictures);
        manager.m_vecReel = [.. view.Reels.Select((node, i) => new Reel(node)
        {
            m_reelData = data,
            m_vecReelFace = [.. view.Faces[i].Select(face => new ReelFace(face.Node) { m_spSymbol = face.Symbol })],
        })];
        Number(manager);
        return manager;
    }

    private static Text_Reel TextReel(Node node, FaceView[] faces, ReelData data) => new(node)
    {
        m_reelData = data,
        m_vecReelFace = [.. faces.Select(face => new Text_ReelFace(face.Node) { m_spSymbol = face.Symbol, m_txtShowString = face.Value })],
    };

    private static T Paced<T>(T manager)
        where T : Component, IReelRow
    {
        manager.m_iFirstStopTimes = FirstStop;
        manager.m_iRestStopTimes = RestStop;
        manager.m_iFocusStopTimes = FocusStop;
        manager.m_iCanShowStopTimes = CanShowStop;
        return manager;
    }

    private static void Number(IReelRow manager)
    {
        for (int i = 0; i < manager.Count; i++)
        {
            manager.At(i).m_iReelNum = i;
        }
    }

    /// <summary>Distances are parts of a face, so that small faces turn as fast as large ones.</summary>
    private static ReelData Data(ReelsView view, Picture[] pictures)
    {
        float face = view.FaceHeight;
        // Steps are subtracted from the height, so negative ones lift. The stop steps must cancel
        // out, here .14 down and .14 up. At a face height of 100 the loop moves 27 a step, about
        // 3.7 steps for each wrap.
        return new ReelData(new Node(view.Node, "reel-data"))
        {
            m_vecReelSprite = [.. pictures],
            m_fReelFaceHeight = face,
            m_fStopPosOri = view.StopPosition,
            m_vecStartDistance = [-.04f * face, -.05f * face, -.03f * face, .04f * face, .1f * face, .16f * face, .22f * face],
            m_fLoopDistanceNormal = .27f * face,
            m_fLoopDistanceFocus = .27f * face,
            m_vecStopDistance = [.07f * face, .05f * face, .02f * face, -.01f * face, -.03f * face, -.04f * face, -.04f * face, -.02f * face],
            iFaceOrderBase = 2,
        };
    }
}
