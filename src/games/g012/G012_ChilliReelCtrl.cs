namespace Kavora.Games.G012;

/// <summary>A chilli on the board of the respin, as large as the cells that have grown together. Opened, it shows its prize or a reel of prizes.</summary>
public sealed partial class G012_ChilliReelCtrl : Component
{
    /// <summary>First and last column, first and last row.</summary>
    public readonly int[] xRange;
    public readonly int[] yRange;

    public SymbolFigure chilliSpine;

    /// <summary>Opens a chilli with a reel.</summary>
    public Button pressObj;

    /// <summary>Shows the prize of an opened chilli.</summary>
    public FaceView singleReelFace;

    /// <summary>Large chillis have one.</summary>
    public Curve_Spr_Text_ReelMgr? reelMgr;

    /// <summary>What covers the opening.</summary>
    public OneShot transition;

    public bool Covers(int cell) =>
        cell / G012_SlotMainGame.VisibleRows is var column && cell % G012_SlotMainGame.VisibleRows is var row
        && column >= xRange[0] && column <= xRange[1] && row >= yRange[0] && row <= yRange[1];

    public bool Fills(Gs.WinScreenTable block) => (xRange[0], yRange[0], xRange[1], yRange[1]) == RangesOf(block);

    /// <summary>A new chilli shows itself, then sways.</summary>
    public void Enter(string motion)
    {
        Node.Active = true;
        chilliSpine.Play(motion);
    }

    /// <summary>It gives way to a larger one.</summary>
    public void Leave() => chilliSpine.PlayOnce("end");

    public void Explode() => chilliSpine.PlayOnce("explosion");

    public void ShowPrize(string prizeType, string coins)
    {
        int kind = ChilliPrizes.KindOf(prizeType);
        chilliSpine.Hide();
        singleReelFace.Node.Active = true;
        if (kind < 0)
        {
            World.Log.Error("CHILLI REEL HAS WRONG JP TYPE", this);
            return;
        }

        singleReelFace.Show(kind, ChilliPrizes.TextOf(kind, ServerNumber.Decimal(coins)));
    }

    /// <summary>Puts the reel on its prizes, ready to stop on the one that the server has drawn.</summary>
    public void TakeWheel(Gs.G012WheelGame wheel)
    {
        var tape = new Gs.ReelTape();
        foreach (var (prize, coins) in wheel.PrizeType.Zip(wheel.PrizeCoins))
        {
            tape.Symbols.Add(new Gs.ReelSymbol { Id = Math.Max(0, ChilliPrizes.KindOf(prize)), ExtraInfo = $"{{\"Coins\":\"{coins}\",\"PrizeType\":\"{prize.Split('.')[^1]}\"}}" });
        }

        int count = tape.Symbols.Count;
        var reel = reelMgr!.m_vecReel[0];
        reel.m_pbReelSymbolGridle = tape;
        reel.m_iReelGridleNum = 3 % count;
        reel.SetReelFaceInit([tape.Symbols[2 % count], tape.Symbols[0], tape.Symbols[1 % count]]);
        reel.m_vecReelResultSymbol = [.. new[] { count - 1, 0, 1 }.Select(step => tape.Symbols[(wheel.WinLocate + step) % count])];
    }

    /// <summary>The reel takes the chilli's place.</summary>
    public void Uncover()
    {
        chilliSpine.Hide();
        reelMgr!.Node.Active = true;
    }

    private static (int Left, int Top, int Right, int Bottom) RangesOf(Gs.WinScreenTable block) =>
        (block.Points[0].X, block.Points[0].Y, block.Points[^1].X, block.Points[^1].Y);
}
