/*
 * Checks when a DrawList merges squares of the same texture into one command. A row's text is
 * turned into quads, the list is closed over a 100 by 100 area, and the commands are written back
 * as text to compare.
 */
using Kavora.Host;

namespace Kavora.Tests.Host;

public class DrawListTests
{
    /// <summary>Squares of ten, each written as texture@x; the signs + and - push and pop a shape mask.</summary>
    [Theory]
    [InlineData("1@0 2@0 1@20 2@20", "1@0,20 2@0,20")]
    [InlineData("1@0 2@20 1@25", "1@0 2@20 1@25")]
    [InlineData("1@0 2@40 3@20 1@25 2@60", "1@0 2@40,60 3@20 1@25")]
    [InlineData("1@0 2@100 1@20 3@-10", "1@0,20")]
    [InlineData("1@0 +2@20 1@40 -2@20 1@60", "1@0 2@20 1@40 2@20 1@60")]
    public void Commands_join_only_where_the_picture_stays_the_same(string drawn, string joined)
    {
        var list = new DrawList();
        foreach (string square in drawn.Split(' '))
        {
            var step = square[0] switch { '+' => MaskStep.Push, '-' => MaskStep.Pop, _ => MaskStep.None };
            int[] numbers = [.. square.TrimStart('+', '-').Split('@').Select(int.Parse)];
            float x = numbers[1];
            // The left corner comes first, so every fourth vertex gives back a square's x.
            Vertex[] corners = [new(x, 0, 0, 0, 0), new(x + 10, 0, 0, 0, 0), new(x + 10, 10, 0, 0, 0), new(x, 10, 0, 0, 0)];
            corners.CopyTo(list.Quads(new DrawState(numbers[0], Step: step), 1));
        }

        // Squares that only touch the area from outside are dropped, as 2@100 and 3@-10 are, and
        // then no longer keep others apart.
        list.Close(new Rect(0, 0, 100, 100));

        var commands = list.Commands.ToArray().Select(command =>
            $"{command.State.Texture}@{string.Join(',', Enumerable.Range(command.FirstQuad, command.QuadCount).Select(quad => list.Vertices[quad * 4].X))}");
        Assert.Equal(joined, string.Join(' ', commands));
    }
}
