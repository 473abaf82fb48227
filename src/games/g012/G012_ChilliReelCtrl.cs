namespace Kavora.Games.G012;

/// <summary>A chilli on the board of the respin, as large as the cells that have grown together. Opened, it shows its prize or a reel of prizes.</summary>
public sealed partial class G012_ChilliReelCtrl : Component
{
    /// <summary>Seconds in which chillis leave, and again in which the grown one shows itself.</summary>
    public const float MergeTime = .8f;

    /// <summary>First and last column, first and last row.</summary>
    public readonly int[] xRange;
    public readonly int[] yRange;

    public SymbolFigure chilliSpine;

    /// <summary>Lets the whole of it "enter" and "fade".</summary>
    public Animator fadeAnima;

    /// <summary>Hears that the player opens the chilli.</summary>
    public Action? btnCB;

    /// <summary>Opens a chilli with a reel.</summary>
    public Button pressObj;

    /// <summary>Shows the prize of an opened chilli.</summary>
    public FaceView singleReelFace;

    /// <summary>The reel of prizes, which only large chillis have.</summary>
    public Curve_Spr_Text_ReelMgr? reelMgr;

    /// <summary>What covers the opening.</summary>
    public OneShot transition;

    /// <summary>The cell holds a chilli, be it as a part of a block.</summary>
    public bool hasCombined;

    public bool Fills(Gs.WinScreenTable block) => (xRange[0], yRange[0], xRange[1], yRange[1]) == RangesOf(block);

    /// <summary>The chilli stands at once, and sways when the motion is over.</summary>
    /// <param name="motion">What it does first.</param>
    /// <param name="from">How far into that it is.</param>
    public void Show(string motion, float from = 0)
    {
        Node.Active = true;
        fadeAnima.Play("enter", 1);
        chilliSpine.Play(motion);
        chilliSpine.Animator.Play(motion, from);
    }

    /// <summary>The ground of a grown chilli comes, still empty.</summary>
    public void Enter()
    {
        Node.Active = true;
        fadeAnima.Play("enter", 0);
    }

    /// <summary>The chilli gives way to a larger one.</summary>
    public void Leave()
    {
        chilliSpine.Play("end");
        fadeAnima.Play("fade", 0);
    }

    /// <summary>The chilli bursts, and its fire lies over its neighbours.</summary>
    public void Explode()
    {
        Node.SiblingIndex = Node.Parent!.Children.Count - 1;
        chilliSpine.PlayOnce("explosion");
    }

    public void OnBtnClick() => btnCB?.Invoke();

    public void ShowPrize(string prizeType, string coins)
    {
        int kind = G012_SpriteStore.KindOf(prizeType);
        chilliSpine.Hide();
        singleReelFace.Node.Active = true;
        if (kind < 0)
        {
            World.Log.Error("CHILLI REEL HAS WRONG JP TYPE", this);
            return;
        }

        singleReelFace.Show(kind, G012_SpriteStore.TextOf(kind, coins));
    }

    /// <summary>Puts the reel on its prizes, ready to stop on the one that the server has drawn.</summary>
    public void TakeWheel(Gs.G012WheelGame wheel)
    {
        var tape = new Gs.ReelTape();
        foreach (var (prize, coins) in wheel.PrizeType.Zip(wheel.PrizeCoins))
        {
            string name = prize.Split('.').ElementAtOrDefault(1) ?? prize;
            string info = $$"""{"Coins":"{{coins}}","PrizeType":"{{name}}"}""";
            tape.Symbols.Add(new Gs.ReelSymbol { Id = Math.Max(0, G012_SpriteStore.KindOf(name)), ExtraInfo = info });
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

    internal static (int Left, int Top, int Right, int Bottom) RangesOf(Gs.WinScreenTable block) =>
        (block.Points[0].X, block.Points[0].Y, block.Points[^1].X, block.Points[^1].Y);
}
