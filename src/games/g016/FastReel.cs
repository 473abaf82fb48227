namespace Kavora.Games.G016;

/// <summary>The sixth reel. The server says only what it has won; its columns are laid here.</summary>
public sealed class FastReel
{
    public const string NoJackpot = "NullJP";

    /// <summary>Its pictures are as large as in a row of this height.</summary>
    public const float RowHeight = 102;

    private const int Coin = 5;
    private const int Cat = 9;
    private const int MiddleFace = 3;

    /// <summary>What stands on each symbol. Jackpots and multipliers are found by their word.</summary>
    private static readonly string[] Words = ["", "MINI", "MINOR", "MAJOR", "GRAND", "", "x2", "x3", "x5", ""];

    private static readonly JackpotStrip BaseStrip = new(1, 2, 3, 4, Coin, 6, 7, 8);
    private static readonly JackpotStrip FreeStrip = new(1, 2, 3, 4, Cat, 6, 7, 8);

    private readonly G016_GameManager _hub;
    private readonly Text_Reel _reel;

    public FastReel(ReelsView view, SlotTheme theme, G016_GameManager hub)
    {
        _hub = hub;
        var symbols = Symbols(theme);
        Array.ForEach(view.JackpotFaces, face => face.Symbols = symbols);
        _reel = new Text_Reel(view.JackpotReel!)
        {
            m_reelData = ReelBuilder.Fill(new ReelData(new Node(view.Node, "fast-reel-data")), symbols.Pictures, view.FaceHeight, view.StopPosition, ReelPace.Normal),
            m_vecReelFace = [.. view.JackpotFaces.Select(ReelBuilder.TextFace)],
            actExtra = ReelFaceExtraInfoCheckFastJp,
        };
        hub.reelMgr.m_vecReel.Add(_reel);
        Lights = new JackpotReelLights(view);
    }

    /// <summary>What was won, as the id of its symbol in the base game; 0 for nothing.</summary>
    public int iFastJpResult { get; private set; }

    public bool HasJackpot => iFastJpResult is > 0 and < Coin;

    /// <summary>A coin, or in free games a cat.</summary>
    public bool HasSymbol => iFastJpResult == Coin;

    public JackpotReelLights Lights { get; }

    public Text_ReelFace PrizeFace => _reel.m_vecReelFace[MiddleFace];

    public void SetFastJpReelTape(bool isFree)
    {
        _reel.m_pbReelSymbolGridle = (isFree ? FreeStrip : BaseStrip).Tape();
        _reel.m_iReelGridleNum = _reel.World.Random.Range(0, _reel.m_pbReelSymbolGridle.Symbols.Count);
    }

    /// <summary>The reel will land on what the machine's record says.</summary>
    public void TakeResult(bool isFree)
    {
        iFastJpResult = Decode(_hub.gameData);
        _reel.m_vecReelResultSymbol = (isFree ? FreeStrip : BaseStrip).Result(isFree && HasSymbol ? Cat : iFastJpResult, _reel.World.Random);
        _reel.m_vecReelResultSymbol[MiddleFace].ExtraInfo = _hub.gameData.GetFastJP_Coin();
    }

    /// <summary>Shows the same at once.</summary>
    public void SetFastJpReelFace(bool isFree)
    {
        TakeResult(isFree);
        _reel.SetReelFaceInit(_reel.m_vecReelResultSymbol!);
    }

    private static SymbolSet Symbols(SlotTheme theme)
    {
        var tokens = TokenKit.Tokens(theme.World);
        var lantern = theme.Symbol("fast-lantern", RowHeight * 1.25f);
        var times = new Rect(-34, -24, 68, 48);
        return new SymbolSet(
            [.. tokens.Pictures, theme.Symbol("oban-coin", RowHeight), lantern, lantern, lantern, theme.Symbol("clay-cat", RowHeight)],
            [.. tokens.Plates, theme.Plates(RowHeight)[G016_SlotMainGame.Coin], times, times, times, default]);
    }

    private static int Decode(G016_GameData data)
    {
        string word = data.GetFastJP_Multiple() > 1 ? FormattableString.Invariant($"x{data.GetFastJP_Multiple()}") : data.GetFastJP();
        if (word == NoJackpot)
        {
            return data.GetFastJP_Coin().Length > 0 ? Coin : 0;
        }

        int symbol = Array.IndexOf(Words, word);
        if (symbol < 0)
        {
            data.World.Log.Error(data.GetFastJP_Multiple() > 1 ? "發現未設定JP倍數：" + word[1..] : "發現未設定JP字串：" + word, data);
        }

        return Math.Max(0, symbol);
    }

    private void ReelFaceExtraInfoCheckFastJp(Text_ReelFace face, Gs.ReelSymbol symbolInfo, int iFaceNum) =>
        face.m_txtShowString!.Text = symbolInfo.Id == Coin ? _hub.CheckCoinNumShow(symbolInfo) : Words[symbolInfo.Id];
}
