using Google.Protobuf.Collections;

namespace Kavora.Client;

/// <summary>A strip whose faces show symbols: from the tape while it turns, from the result when it lands.</summary>
public abstract class SymbolReel<TFace, TData>(Node node) : StripReel<TFace, TData>(node)
    where TFace : ReelFace
    where TData : ReelData
{
    private RepeatedField<Gs.ReelSymbol>? _shown;

    /// <summary>A face took one of the server's symbols; games write its text here.</summary>
    public Action<TFace, Gs.ReelSymbol, int>? actExtra;

    /// <summary>The tape on which the reel runs. Without one, or with an empty one, it runs on the symbols that it shows.</summary>
    protected SymbolList Tape => m_pbReelSymbolGridle is { Symbols: { Count: > 0 } sent } ? new(sent)
        : m_pbReelSymbolGridle_Id is { Count: > 0 } ids ? new(null, ids, m_pbReelSymbolGridle_ExtraInfo)
        : new(Shown);

    /// <summary>What the reel lands on. Without a result these are the symbols that it shows.</summary>
    protected SymbolList Result => GivenResult is { Count: > 0 } result ? result : new(Shown);

    protected override int ResultCount => Result.Count;

    /// <summary>Whether the place on the tape moves on with the face that just wrapped.</summary>
    protected virtual bool TapeMovesOn => true;

    private SymbolList GivenResult => new(m_vecReelResultSymbol, m_vecReelResultSymbol_Id, m_vecReelResultSymbol_ExtraInfo);

    /// <summary>What the reel shows when it is first asked for in a spin.</summary>
    private RepeatedField<Gs.ReelSymbol> Shown =>
        _shown ??= [.. m_vecReelFace.Select(face => new Gs.ReelSymbol { Id = face.m_iReelFaceSymbol, ExtraInfo = face.sExtraInfo })];

    /// <summary>Shows a whole column at once. One with too few symbols leaves the reel as it is, so that the machine opens all the same.</summary>
    public override void SetReelFaceInit(RepeatedField<Gs.ReelSymbol> symbolnum)
    {
        if (symbolnum.Count < m_vecReelFace.Count)
        {
            World.Log.Error($"{Node.Path} is told {symbolnum.Count} of {m_vecReelFace.Count} symbols", this);
            return;
        }

        ShowColumn(new SymbolList(symbolnum));
    }

    public override void Spin()
    {
        _shown = null;
        base.Spin();
    }

    /// <summary>Changes one face and nothing else of the reel.</summary>
    public void SetSingleFace(int iFaceNum, Gs.ReelSymbol reelSymbol)
    {
        var face = m_vecReelFace[iFaceNum];
        face.m_spSymbol.Picture = m_reelData.m_vecReelSprite[reelSymbol.Id];
        Take(face, iFaceNum, new SymbolList([reelSymbol]), 0);
        SortAtRest(face, iFaceNum);
    }

    public override void ChangeSp(TFace reelFace, int iFaceNum)
    {
        if (!reelFace.Exists())
        {
            return;
        }

        var tape = Tape;
        m_iReelGridleNum %= tape.Count;
        ShowPicture(reelFace, iFaceNum, tape, m_iReelGridleNum, Filling.Tape);
        Take(reelFace, iFaceNum, tape, m_iReelGridleNum);
        if (TapeMovesOn)
        {
            m_iReelGridleNum = (m_iReelGridleNum + 1) % tape.Count;
        }

        SortFromTop(reelFace);
    }

    public override void SetResult(TFace reelFace, int iFaceNum, int num)
    {
        var result = Result;
        ShowPicture(reelFace, iFaceNum, result, num, Filling.Result);
        Take(reelFace, iFaceNum, result, num);
        SortFromTop(reelFace);
    }

    protected override void LandingBegins()
    {
        if (GivenResult.Count == 0)
        {
            World.Log.Error($"{Node.Path} lands without a result", this);
        }
    }

    protected override void Land(TFace face, int iFaceNum) => Fill(face, iFaceNum, Result, Filling.Landing);

    protected virtual void ShowColumn(in SymbolList symbols)
    {
        for (int i = 0; i < m_vecReelFace.Count; i++)
        {
            Fill(m_vecReelFace[i], i, symbols, Filling.Column);
        }
    }

    protected void Fill(TFace face, int iFaceNum, in SymbolList symbols, Filling filling)
    {
        ShowPicture(face, iFaceNum, symbols, iFaceNum, filling);
        Take(face, iFaceNum, symbols, iFaceNum);
        SortAtRest(face, iFaceNum);
    }

    /// <summary>Gives a face the picture of a symbol; kinds with tall symbols look at its neighbours too.</summary>
    protected virtual void ShowPicture(TFace face, int iFaceNum, in SymbolList symbols, int at, Filling filling) =>
        face.m_spSymbol.Picture = m_reelData.m_vecReelSprite[symbols.Id(at)];

    protected virtual void Take(TFace face, int iFaceNum, in SymbolList symbols, int at)
    {
        face.m_iReelFaceSymbol = symbols.Id(at);
        face.sExtraInfo = symbols.ExtraInfo(at);
        face.m_iReelFaceSpecial = CheckSpecialSymbol(face.m_iReelFaceSymbol);
        face.SymbolChanged();
        if (symbols.Symbol(at) is { } symbol)
        {
            actExtra?.Invoke(face, symbol, iFaceNum);
        }
    }
}
