namespace Kavora.Games.G039;

/// <summary>A place of the bingo card, and its looks.</summary>
public abstract class CardCell(Node node, Image ground) : Component(node)
{
    private static readonly Color UNSELECTED_COLOR = new(.4f, .4f, .4f);

    public virtual void Init() => Tint(Color.White);

    public abstract void ShowIdle();

    /// <summary>The cell leaps, as its bingo is told.</summary>
    public abstract void ShowBingo();

    /// <summary>The cell shines, as long as its bingo stands.</summary>
    public abstract void ShowLoop();

    public void ShowUnselected() => Tint(UNSELECTED_COLOR);

    protected virtual void Tint(Color colour) => ground.Color = colour;
}
