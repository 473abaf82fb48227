using System.Numerics;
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
    private const float FocusLoop = .6f;
    private const float WideStorey = 167;
    private const float UprightStorey = 140;

    private const float NearSize = 1.15f;

    /// <summary>The tint of a bar whose jackpot is not near, while another is.</summary>
    private static readonly Color Calm = Color.Hex(0xDAD3F0);

    private readonly G031_GameManager _hub;
    private readonly Picture _lightning;
    private readonly Node _bar;
    private readonly Node _barHome;
    private readonly Node _barStand;
    private readonly Node _readyFrame;
    private readonly Node _winFrame;
    private readonly Node _barFrame;
    private readonly G031_VoltarisDrawCardGridFx _missing;
    private readonly Image[] _barPictures;
    private bool _isLarge;
    private bool _isNear;

    public Tier Tier { get; }

    public Node Node { get; }

    /// <summary>The cells that turn, each in a group of its own.</summary>
    public Text_ReelMgr_Voltaris Manager { get; }

    public G031_LightningSymbolReel[] PowerReels { get; }

    public int Taken => PowerReels.Count(power => power.IsTaken);

    public bool IsFull => Taken == PowerReels.Length;

    /// <summary>One cell is missing.</summary>
    public bool IsReady => Taken == PowerReels.Length - 1;

    /// <summary>No cell moves.</summary>
    public bool Rests => Manager.vecReelGroup.TrueForAll(cell => cell.vecReel[0].reelStep == ReelData.ReelStep.None);

    public bool HasTurningPowerReel => Array.Exists(PowerReels, power => power.IsTurning);

    /// <summary>The cell that is missing.</summary>
    public Node MissingCell => PowerReels.First(power => !power.IsTaken).Node;

    /// <summary>Shows a whole grid at once.</summary>
    public void Show(CellSource cells)
    {
        Manager.Show(RowByRow(cells));
        for (int cell = 0; cell < PowerReels.Length; cell++)
        {
            var face = ReelOf(cell).m_vecReelFace[Seen];
            PowerReels[cell].ReelInit();
            ReelOf(cell).ShowFaces(!IsSpecial(face.m_iReelFaceSymbol));
            if (IsSpecial(face.m_iReelFaceSymbol))
            {
                PowerReels[cell].SetOverLightningSymbol(face);
            }
        }

        ShowFrames();
    }

    public void SetResults(CellSource cells) => Manager.SetResults(RowByRow(cells));

    public void Spin()
    {
        Manager.ReelDistanceInit();
        Manager.SpinReel();
    }

    /// <summary>Lands cell after cell, with a pause after each new coin.</summary>
    /// <param name="isLast">No other grid lands after this one, and nothing waits for its last cell.</param>
    public IEnumerator<Wait> Land(float coinPause, bool isLast)
    {
        for (int cell = 0; cell < PowerReels.Length; cell++)
        {
            bool wasTaken = PowerReels[cell].IsTaken;
            Manager.SetReelResultAndStop(cell);
            if (!wasTaken)
            {
                yield return Wait.Until(() => ReelOf(cell).reelStep is ReelData.ReelStep.Stop or ReelData.ReelStep.None);
            }

            if (PowerReels[cell].IsTaken != wasTaken && !(isLast && cell == PowerReels.Length - 1))
            {
                yield return coinPause;
            }
        }
    }

    public void StopImmediately()
    {
        Manager.StopReelImmediately();
        Array.ForEach(PowerReels, power => power.StopImmediately());
    }

    /// <summary>The cells rush while the missing one is awaited.</summary>
    public void HoldInSuspense()
    {
        foreach (var cell in Manager.vecReelGroup)
        {
            cell.vecReel[0].m_fLoopDistanceNow = cell.vecReel[0].m_reelData.m_fLoopDistanceFocus;
        }
    }

    public void ShowMissingCell() => _missing.Open(MissingCell);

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
        _missing.CloseGrid();
    }

    /// <summary>Tells by frames that one cell is missing, or that the jackpot is won.</summary>
    public void ShowFrames()
    {
        if (IsFull && !_winFrame.Active)
        {
            Array.ForEach(PowerReels, power => power.SetJpState());
        }

        LightBar(IsReady || IsFull);
        _readyFrame.Active = IsReady;
        _winFrame.Active = _barFrame.Active = IsFull;
    }

    public void HideFrames() => _readyFrame.Active = _winFrame.Active = _barFrame.Active = false;

    /// <summary>The jackpot's bar comes to the grid, or goes back beside the reels.</summary>
    public void HoldBar(bool isHeld)
    {
        _bar.MoveTo(isHeld ? _barStand : _barHome);
        _isNear = false;
        _bar.Calm();
        TintBar(isHeld ? Calm : Color.White);
    }

    /// <summary>A small grid is out of sight, as far down as it will rise.</summary>
    public void Lower()
    {
        if (Tier.Storey > 0)
        {
            Node.Y = -Tier.Storey * (Node.World.Screen.Upright ? UprightStorey : WideStorey);
            Node.Visible = false;
        }
    }

    public void Rise()
    {
        if (Tier.Storey > 0)
        {
            Node.Visible = true;
            Node.World.Tweens.Move(Node, default, Tier.Storey * StoreyTime).Eased(Ease.Linear)
                .OnComplete(() => Manager.Delay(.1f, () => _hub.soundSystem.Play(Sound.G031_SE_Surgecoin_ReelPush)));
        }
    }

    /// <summary>Lights the jackpot's bar, so that one sees which is near.</summary>
    private void LightBar(bool isNear)
    {
        if (isNear && !_isNear)
        {
            _isNear = true;
            TintBar(Color.White);
            Node.World.Tweens.Stretch(_bar, new Vector2(NearSize), .25f).Eased(Ease.OutBack);
        }
    }

    private void TintBar(Color tint)
    {
        foreach (var picture in _barPictures)
        {
            picture.Color = tint;
        }
    }

    private void Dress(Text_ReelFace face, Gs.ReelSymbol symbol, int place)
    {
        face.m_spSymbol.Color = IsSpecial(symbol.Id) ? Color.White : EmptyCells.Symbol;
        if (IsSpecial(symbol.Id))
        {
            face.m_spSymbol.Picture = _lightning;
        }
    }

    private void ReelWaitStopCB(int cell)
    {
        var face = ReelOf(cell).m_vecReelFace[Seen];
        if (!PowerReels[cell].IsTaken && IsSpecial(face.m_iReelFaceSymbol))
        {
            PowerReels[cell].LightningSybmolStart(face);
            PowerReels[cell].Release();
            ReelOf(cell).ShowFaces(false);
        }
    }

    private Text_Reel ReelOf(int cell) => Manager.vecReelGroup[cell].vecReel[0];

    /// <summary>Each cell is a column of its own.</summary>
    private CellSource RowByRow(CellSource cells) => (cell, _) => cells(cell % Tier.Columns, cell / Tier.Columns);
}
