using Google.Protobuf.Collections;

namespace Kavora.Games.G016;

/// <summary>The sixth reel. The server says only what it has won; its columns are laid here.</summary>
public sealed class FastReel
{
    /// <summary>The sixth reel's pictures are as large as in a row of this height.</summary>
    public const float RowHeight = 102;

    public const int Coin = 5;
    private const int Cat = 9;
    private const int MiddleFace = 3;

    /// <summary>What stands on each symbol.</summary>
    private static readonly string[] Words = ["", "MINI", "MINOR", "MAJOR", "GRAND", "", "x2", "x3", "x5", ""];

    private static readonly JackpotStrip BaseStrip = new(1, 2, 3, 4, Coin, 6, 7, 8);
    private static readonly JackpotStrip FreeStrip = new(1, 2, 3, 4, Cat, 6, 7, 8);

    /// <summary>What may stand beside a prize: x5 only passes or wins.</summary>
    private static readonly JackpotStrip BaseResults = new(1, 2, 3, 4, Coin, 6, 7);
    private static readonly JackpotStrip FreeResults = new(1, 2, 3, 4, Cat, 6, 7);

    private readonly G016_GameManager _hub;
    private readonly Text_Reel _reel;
    private readonly Node[] _flashes;
    private int _prize;

    public FastReel(ReelsView view, SlotTheme theme, G016_GameManager hub)
    {
        _hub = hub;
        var symbols = Symbols(theme);
        Array.ForEach(view.JackpotFaces, face => face.Symbols = symbols);
        _reel = new Text_Reel(view.JackpotReel!)
        {
            IsClientsOwn = true,
            m_reelData = ReelBuilder.Fill(
                new ReelData(new Node(view.Node, "fast-reel-data")), symbols.Pictures, view.FaceHeight, view.StopPosition, ReelPace.Normal),
            m_vecReelFace = [.. view.JackpotFaces.Select(ReelBuilder.TextFace)],
            actExtra = ReelFaceExtraInfoCheckFastJp,
        };
        hub.reelMgr.m_vecReel.Add(_reel);
        Lights = new JackpotReelLights(view);
        _flashes = FastFlashes.Build(Lights.Middle, theme);
    }

    public bool HasJackpot => _hub.iFastJpResult is > 0 and < Coin;

    /// <summary>A coin, or in free games a cat.</summary>
    public bool HasSymbol => _hub.iFastJpResult == Coin;

    public JackpotReelLights Lights { get; }

    public Text_ReelFace PrizeFace => _reel.m_vecReelFace[MiddleFace];

    public void SetFastJpReelTape(bool isFree) => _reel.TakeTape((isFree ? FreeStrip : BaseStrip).Tape());

    /// <summary>The reel will land on what the machine's record says.</summary>
    public void TakeResult(bool isFree)
    {
        Decode();
        Lay(isFree, (strip, prize) => strip.Result(prize, _reel.World.Random));
    }

    /// <summary>Shows at once what the machine's record says; here a multiplier stands before all else, and without a prize anything may be in the middle.</summary>
    public void SetFastJpReelFace(bool isFree)
    {
        Decode();
        if (G016_SlotMainGame.Instance.GetFastJP_Multiple() is > 1 and var times)
        {
            _hub.SetFastJpBonusResult(times);
        }

        Lay(isFree, (strip, prize) => strip.Idle(prize, _reel.World.Random));
        _reel.SetReelFaceInit(_reel.m_vecReelResultSymbol!);
    }

    /// <summary>The prize shines in its own way, or rests again.</summary>
    public void Flash(bool isOn)
    {
        Lights.Flash(isOn);
        for (int symbol = 1; symbol <= _flashes.Length; symbol++)
        {
            _flashes[symbol - 1].Active = isOn && symbol == _prize;
        }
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

    /// <summary>A jackpot's text decides before a multiplier, and that before a coin; of each kind the last counts.</summary>
    private void Decode()
    {
        var games = _hub.gameData.FastGames;
        _hub.ResetFastJpResult();
        if (games.LastOrDefault(game => game.FastGameJp is not null)?.FastGameJp.Jp is { Length: > 0 } jackpot)
        {
            _hub.SetFastJpResult(jackpot);
        }
        else if (games.LastOrDefault(game => game.FastGameMultiple is not null)?.FastGameMultiple.XOdds is > 1 and var times)
        {
            _hub.SetFastJpBonusResult(times);
        }
        else if (games.LastOrDefault(game => game.FastGameSymbol is not null)?.FastGameSymbol.Symbol?.ExtraInfo is { Length: > 0 } coin)
        {
            _hub.SetFastJpCoinResult(coin);
        }
    }

    private void Lay(bool isFree, Func<JackpotStrip, int, RepeatedField<Gs.ReelSymbol>> column)
    {
        _prize = isFree && HasSymbol ? Cat : _hub.iFastJpResult;
        _reel.m_vecReelResultSymbol = column(isFree ? FreeResults : BaseResults, _prize);
        _reel.m_vecReelResultSymbol[MiddleFace].ExtraInfo = G016_SlotMainGame.Instance.GetFastJP_Coin();
    }

    private void ReelFaceExtraInfoCheckFastJp(Text_ReelFace face, Gs.ReelSymbol symbolInfo, int iFaceNum) =>
        face.m_txtShowString!.Text = symbolInfo.Id == Coin ? _hub.CheckCoinNumShow(symbolInfo) : Words[symbolInfo.Id];
}
