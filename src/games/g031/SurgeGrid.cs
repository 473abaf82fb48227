using Google.Protobuf.Collections;
using static Kavora.Games.G031.StormSymbols;
using Sound = Kavora.Games.G031.G031_SoundSystem.Sound;

namespace Kavora.Games.G031;

/// <summary>The cells of one jackpot, row by row. Each turns by itself until lightning lands on it; a power reel then keeps it.</summary>
public sealed partial class SurgeGrid
{
    private const int Seen = 1;
    private const float Emphasis = 1.04f;
    private const float EmphasisTime = .15f;
    private const float StoreyTime = .6f;

    private static readonly Color Pale = Color.Hex(0x6E74A0);

    private readonly G031_GameManager _hub;
    private readonly Text_Reel[] _reels;
    private readonly Picture _lightning;
    private readonly Node _readyFrame;
    private readonly Node _winFrame;
    private readonly Node _barFrame;
    private readonly Node _highlight;
    private bool _isLarge;

    public Tier Tier { get; }

    public Node Node { get; }

    public Node Bar { get; }

    public G031_LightningSymbolReel[] PowerReels { get; }

    public int Taken => PowerReels.Count(power => power.IsTaken);

    public bool IsFull => Taken == _reels.Length;

    /// <summary>One cell is missing.</summary>
    public bool IsReady => Taken == _reels.Length - 1;

    /// <summary>No cell moves.</summary>
    public bool Rests => Array.TrueForAll(_reels, reel => reel.reelStep == ReelData.ReelStep.None);

    public bool HasTurningPowerReel => Array.Exists(PowerReels, power => power.IsTurning);

    /// <summary>Shows a whole grid at once.</summary>
    public void Show(CoinGrid.Source cells)
    {
        for (int cell = 0; cell < _reels.Length; cell++)
        {
            _reels[cell].SetReelFaceInit(Strip(cells, cell));
            var face = _reels[cell].m_vecReelFace[Seen];
            PowerReels[cell].ReelInit();
            ShowFaces(cell, !IsSpecial(face.m_iReelFaceSymbol));
            if (IsSpecial(face.m_iReelFaceSymbol))
            {
                PowerReels[cell].SetOverLightningSymbol(face);
            }
        }

        ShowFrames();
    }

    public void SetResults(CoinGrid.Source cells)
    {
        for (int cell = 0; cell < _reels.Length; cell++)
        {
            _reels[cell].m_vecReelResultSymbol = Strip(cells, cell);
        }
    }

    /// <summary>The empty cells begin to turn, each somewhere on the tape.</summary>
    public void Spin(Gs.ReelTape tape)
    {
        foreach (var reel in _reels.Where((_, cell) => !PowerReels[cell].IsTaken))
        {
            reel.m_pbReelSymbolGridle = tape;
            reel.m_iReelGridleNum = Node.World.Random.Range(0, tape.Symbols.Count);
            reel.Spin();
        }
    }

    public void ReelUpdate() => Array.ForEach(_reels, reel => reel.ReelUpdate());

    /// <summary>Lands cell after cell, with a pause after each new coin.</summary>
    public IEnumerator<Wait> Land(float coinPause)
    {
        foreach (var reel in _reels.Where((_, cell) => !PowerReels[cell].IsTaken))
        {
            reel.SetReelStep(ReelData.ReelStep.SetResult);
            yield return Wait.Until(() => reel.reelStep is ReelData.ReelStep.Stop or ReelData.ReelStep.None);
            if (PowerReels[reel.m_iReelNum].IsTaken)
            {
                yield return GameWait.Seconds(coinPause);
            }
        }
    }

    public void StopImmediately()
    {
        foreach (var reel in _reels.Where(reel => reel.reelStep != ReelData.ReelStep.None))
        {
            reel.StopReelImmediately();
        }

        Array.ForEach(PowerReels, power => power.StopImmediately());
    }

    /// <summary>Lights the one cell that is missing.</summary>
    public void ShowMissingCell()
    {
        Node.World.Tweens.Kill(_highlight);
        _highlight.Put(PlaceOf(Array.FindIndex(PowerReels, power => !power.IsTaken), Border));
        (_highlight.Alpha, _highlight.Active) = (1, true);
    }

    /// <summary>The grid whose turn it is stands out.</summary>
    public void SetReelSize(bool isLarge)
    {
        if (isLarge == _isLarge)
        {
            return;
        }

        _isLarge = isLarge;
        Node.World.Tweens.Scale(Node, isLarge ? Emphasis : 1, EmphasisTime).Eased(Ease.Linear);
        _hub.soundSystem.Play(Sound.G031_SE_Surgecoin_ReelPush);
        if (_highlight.Active)
        {
            Node.World.Tweens.Fade(_highlight, 0, .25f).OnComplete(() => _highlight.Active = false);
        }
    }

    /// <summary>Tells by frames that one cell is missing, or that the jackpot is won.</summary>
    public void ShowFrames()
    {
        if (IsFull && !_winFrame.Active)
        {
            Array.ForEach(PowerReels, power => power.Coin.Cheer());
        }

        _readyFrame.Active = IsReady;
        _winFrame.Active = _barFrame.Active = IsFull;
    }

    public void HideFrames() => _readyFrame.Active = _winFrame.Active = _barFrame.Active = false;

    /// <summary>A small grid goes behind that of MAXI, from where it will rise.</summary>
    public void Lower() => Node.Y = -Math.Max(0, Tier.Storey) * StoreyHeight;

    public void Rise()
    {
        if (Tier.Storey > 0)
        {
            Node.World.Tweens.Move(Node, default, Tier.Storey * StoreyTime).Eased(Ease.Linear).OnComplete(() => _hub.soundSystem.Play(Sound.G031_SE_Surgecoin_ReelPush));
        }
    }

    private void Dress(Text_ReelFace face, Gs.ReelSymbol symbol, int place)
    {
        face.m_spSymbol.Color = IsSpecial(symbol.Id) ? Color.White : Pale;
        if (IsSpecial(symbol.Id))
        {
            face.m_spSymbol.Picture = _lightning;
        }
    }

    private void ReelWaitStopCB(int cell)
    {
        var face = _reels[cell].m_vecReelFace[Seen];
        if (IsSpecial(face.m_iReelFaceSymbol))
        {
            PowerReels[cell].LightningSymbolStart(face);
            PowerReels[cell].Release();
            ShowFaces(cell, false);
        }
    }

    private void ShowFaces(int cell, bool isSeen) => _reels[cell].m_vecReelFace.ForEach(face => face.Node.Active = isSeen);

    private RepeatedField<Gs.ReelSymbol> Strip(CoinGrid.Source cells, int cell) =>
        [Filler(), cells(cell % Tier.Columns, cell / Tier.Columns) is { Id: > 0 } symbol ? symbol : Filler()];

    private Gs.ReelSymbol Filler() => new() { Id = Node.World.Random.Range(FirstPlain, LastPlain + 1) };
}
