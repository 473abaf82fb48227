namespace Kavora.Client;

/// <summary>
/// Draws a run of equal symbols as one tall picture on its lowest face; the faces above it are hidden. The tape must hold whole runs.
/// </summary>
public class BigSymbol_Reel(Node node) : SymbolReel<ReelFace, BigSymbol_ReelData>(node)
{
    public bool isIfBigSymbol;

    /// <summary>Faces that one big symbol covers.</summary>
    public int bigSymbolSize = 3;

    /// <summary>Faces that carry a tall picture since the last landing.</summary>
    public readonly List<int> lShowReelFaceID = [];

    /// <summary>Faces of the present run that are still to come.</summary>
    public int bigSymbolCount;

    /// <summary>The present run is whole and its tall picture is still to come.</summary>
    public bool bigSymbolAppear;

    /// <summary>The tape moves on; it waits for the first tall picture of a spin.</summary>
    public bool bChangeReelCount;

    /// <summary>The result moves on; it waits until the lowest run is in.</summary>
    public bool bSetReelCount;

    /// <summary>The lowest run of the result showed its tall picture.</summary>
    public bool bSetReelShow;

    /// <summary>Faces of the present run that are in; the next reel waits for as many more.</summary>
    public int iSetReelCountNum;

    protected override bool TapeMovesOn => !isIfBigSymbol || bChangeReelCount;

    public override void ReelStart()
    {
        lShowReelFaceID.Clear();
        if (isIfBigSymbol)
        {
            m_iReelGridleNum = m_iReelGridleNum / bigSymbolSize * bigSymbolSize;
        }

        base.ReelStart();
    }

    public override void ReelLoop()
    {
        base.ReelLoop();
        iSetReelCountNum = bigSymbolSize - bigSymbolCount;
    }

    public bool CheckSameSymbolDifferentID(int rSymbolID, int rFaceID) => m_reelData.sameSymbolID.Contains(rFaceID)
        ? m_reelData.sameSymbolID.Contains(rSymbolID)
        : rSymbolID == rFaceID;

    protected override void PlaceNextResult(ReelFace face, int iFaceNum)
    {
        SetResult(face, iFaceNum, ResultCount - 1 - m_iSetResultCount);
        if (!isIfBigSymbol || bSetReelCount)
        {
            m_iSetResultCount++;
        }
    }

    protected override void ShowColumn(in SymbolList symbols)
    {
        bigSymbolCount = 0;
        for (int i = m_vecReelFace.Count - 1; i >= 0; i--)
        {
            Fill(m_vecReelFace[i], i, symbols, Filling.Column);
        }
    }

    protected override void LandingBegins()
    {
        base.LandingBegins();
        bigSymbolCount = 0;
    }

    protected override void LandingEnds()
    {
        bChangeReelCount = bSetReelCount = bSetReelShow = false;
        iSetReelCountNum = 0;
    }

    protected override void ShowPicture(ReelFace face, int iFaceNum, in SymbolList symbols, int at, Filling filling)
    {
        if (!isIfBigSymbol)
        {
            base.ShowPicture(face, iFaceNum, symbols, at, filling);
            return;
        }

        if (bigSymbolCount == 0)
        {
            BeginRun(symbols, at, filling);
        }

        bool isLowestResult = filling == Filling.Result && at == symbols.Count - 1;
        face.m_spSymbol.Enabled = bigSymbolAppear;
        bigSymbolCount--;
        if (bigSymbolAppear)
        {
            bigSymbolAppear = false;
            face.m_spSymbol.Picture = m_reelData.m_vecReelSprite_Big[symbols.Id(at)];
            bChangeReelCount |= filling == Filling.Tape;
            bSetReelShow |= isLowestResult;
            if (filling == Filling.Landing)
            {
                lShowReelFaceID.Add(iFaceNum);
            }
        }
        else if (filling == Filling.Result && bigSymbolCount == 0 && bSetReelShow)
        {
            bSetReelCount = true;
        }
    }

    private void BeginRun(in SymbolList symbols, int at, Filling filling)
    {
        bigSymbolCount = filling == Filling.Tape ? TapeRun(symbols, at) : ResultRun(symbols, at);
        bool isWhole = bigSymbolCount >= bigSymbolSize;
        if (filling is Filling.Landing or Filling.Column && !isWhole && at < bigSymbolSize - 1)
        {
            // The top of the column cuts it off.
            bigSymbolCount = bigSymbolSize;
        }
        else if (filling == Filling.Result && at == symbols.Count - 1)
        {
            if (isWhole)
            {
                bSetReelCount = true;
            }
            else
            {
                // The foot cuts it off: its hidden faces pass before the result moves on.
                m_iSetResultCount = bigSymbolCount - 1;
                bigSymbolCount = bigSymbolSize;
            }
        }

        bigSymbolAppear = bigSymbolCount >= bigSymbolSize;
    }

    private int TapeRun(in SymbolList tape, int at)
    {
        int run = 1;
        while (run < bigSymbolSize && at + run < tape.Count && CheckSameSymbolDifferentID(tape.Id(at + run), tape.Id(at)))
        {
            run++;
        }

        return run;
    }

    /// <summary>Of several equal symbols at the foot, those that are left over above whole runs belong to one that is cut off.</summary>
    private int ResultRun(in SymbolList result, int at)
    {
        int run = 1;
        while (run <= at && CheckSameSymbolDifferentID(result.Id(at - run), result.Id(at)))
        {
            run++;
        }

        return at == result.Count - 1 && run <= at ? (run - 1) % bigSymbolSize + 1 : Math.Min(run, bigSymbolSize);
    }
}
