using System.Numerics;

namespace Kavora.Client;

/// <summary>
/// Draws a run of one of its long symbols as one tall picture on the lowest face of the run. Runs that are too short show their
/// ordinary pictures.
/// </summary>
public abstract class LongReel<TFace>(Node node) : SymbolReel<TFace, LongSymbol_ReelData>(node)
    where TFace : ReelFace
{
    /// <summary>Ids that are drawn tall; their place selects the tall picture.</summary>
    public int[] longSymbolID = [];

    public int leastSymbolCount = 3;

    public int longSymbolMax = 3;

    /// <summary>Faces of the present run that are still to come.</summary>
    public int longSymbolCount;

    /// <summary>The last landing placed a tall picture.</summary>
    public bool hasLongSymbol;

    public int currLongSymbolSerialNo = -1;

    public bool longSymbolAppear;

    /// <summary>The face that carries the tall picture of the present run is still to come.</summary>
    public bool firstLongSymbol;

    /// <summary>Face that got the last tall picture of a landing or a whole column.</summary>
    public int longSymbolFaceNum;

    /// <summary>Faces of the present run.</summary>
    private int _run;

    protected override void ShowColumn(in SymbolList symbols)
    {
        ForgetRun();
        base.ShowColumn(symbols);
    }

    /// <summary>Forgets the run in whose middle the reel has stopped, so that its rest does not come into the result.</summary>
    protected override void LandingBegins()
    {
        base.LandingBegins();
        hasLongSymbol = false;
        ForgetRun();
    }

    protected override void ShowPicture(TFace face, int iFaceNum, in SymbolList symbols, int at, Filling filling)
    {
        if (longSymbolCount == 0)
        {
            BeginRun(symbols, at, filling is Filling.Tape or Filling.Column ? 1 : -1);
        }

        // From the top down the picture comes last, from the foot up first: on the lowest face either way.
        bool isCovered = filling == Filling.Column ? longSymbolCount >= 2 : longSymbolCount > 0 && !firstLongSymbol;
        face.m_spSymbol.Enabled = !isCovered;
        Raise(face, !isCovered && firstLongSymbol ? _run : 1);
        if (longSymbolCount > 0)
        {
            longSymbolCount--;
        }

        if (isCovered || !firstLongSymbol)
        {
            face.m_spSymbol.Picture = m_reelData.m_vecReelSprite[symbols.Id(at)];
            return;
        }

        firstLongSymbol = false;
        face.m_spSymbol.Picture = m_reelData.m_vecReelSprite_Long[currLongSymbolSerialNo];
        if (filling is Filling.Landing or Filling.Column)
        {
            longSymbolFaceNum = iFaceNum;
            hasLongSymbol |= filling == Filling.Landing;
        }
    }

    private void BeginRun(in SymbolList symbols, int at, int way)
    {
        int id = symbols.Id(at);
        currLongSymbolSerialNo = Array.IndexOf(longSymbolID, id);
        int run = 0;
        if (currLongSymbolSerialNo >= 0)
        {
            run = 1;
            for (int next = at + way; run < longSymbolMax && next >= 0 && next < symbols.Count && symbols.Id(next) == id; next += way)
            {
                run++;
            }
        }

        firstLongSymbol = longSymbolAppear = run > 0 && run >= leastSymbolCount;
        longSymbolCount = longSymbolAppear ? run : 0;
        _run = run;
    }

    /// <summary>Lets a tall picture reach up from its face to the first of its run.</summary>
    private void Raise(TFace face, int rows)
    {
        var symbol = face.m_spSymbol.Node;
        if (!ReferenceEquals(symbol, face.m_tfReelFace))
        {
            symbol.Position = new Vector2(0, (rows - 1) / 2f * m_reelData.m_fReelFaceHeight);
        }
    }

    private void ForgetRun()
    {
        longSymbolCount = 0;
        currLongSymbolSerialNo = -1;
        longSymbolAppear = firstLongSymbol = false;
    }
}
