using System.Numerics;

namespace Kavora.Client;

/// <summary>One half of a gate's seal, broken along a jagged line: a ring that can turn, and on it the symbol, which stays upright.</summary>
internal sealed class SealHalf(Node node, GateDress dress, Node ring, int side) : Visual(node)
{
    private const float SymbolPart = .74f;

    /// <summary>Half of the widest crack. The broken edge glows white from there on.</summary>
    private const float Crack = 7;

    /// <summary>The broken line from top to foot, in parts of the radius.</summary>
    private static readonly float[] Jags = [0, .09f, -.07f, .05f, -.11f, .08f, -.04f, .12f, -.08f, .06f, -.1f, .05f, 0];

    private readonly Picture _ring = dress.Piece("seal");
    private readonly Picture _symbol = dress.Emblem;
    private readonly int _outward = side == 0 ? -1 : 1;

    public override void Draw(Pen pen)
    {
        float radius = Node.Size.X / 2;
        float scale = SymbolPart * radius / Math.Max(_symbol.Width, _symbol.Height);
        uint white = pen.Tint(Color.White);
        var inward = new Vector2(-_outward * Math.Min(Crack, Math.Abs(Node.Shift.X)), 0);

        // One picture after the other, not row by row: each is one draw command then.
        for (int i = 2; i < Jags.Length - 1; i++)
        {
            var (from, to) = (OnLine(i - 1, radius), OnLine(i, radius));
            pen.Shape(World.Art.White.Page.Texture, Lit(from), Lit(from + inward), Lit(to + inward), Lit(to));
        }

        DrawRows(pen, _ring, new Vector2(radius), radius, ring.Tilt, white);
        DrawRows(pen, _symbol, new Vector2(_symbol.Width, _symbol.Height) * scale, 0, 0, white);

        Vertex Lit(Vector2 at) => new(at.X, at.Y, .5f, .5f, white);
    }

    /// <summary>A knot of the broken line. They lie as far apart as on a circle, so that the rows between them fit one.</summary>
    private static Vector2 OnLine(int knot, float radius) => new(Jags[knot] * radius, radius * MathF.Cos(knot * MathF.PI / (Jags.Length - 1)));

    private void DrawRows(Pen pen, Picture picture, Vector2 half, float rim, float turned, uint tint)
    {
        float radius = Node.Size.X / 2;
        for (int i = 1; i < Jags.Length; i++)
        {
            DrawRow(pen, picture, half, OnLine(i - 1, radius), OnLine(i, radius), rim, turned, tint);
        }
    }

    /// <summary>Draws what lies between two knots of the line, out to the rim of a circle or, without a radius, to the picture's edge.</summary>
    private void DrawRow(Pen pen, Picture picture, Vector2 half, Vector2 from, Vector2 to, float radius, float turned, uint tint)
    {
        var (top, low) = (Cut(half.Y), Cut(-half.Y));
        if (from.Y <= -half.Y || to.Y >= half.Y)
        {
            return;
        }

        top = from.Y > half.Y ? top : from;
        low = to.Y < -half.Y ? low : to;
        var (sin, cos) = MathF.SinCos(-turned * MathF.PI / 180);
        pen.Shape(picture.Page.Texture, Corner(top), Corner(Outer(top)), Corner(Outer(low)), Corner(low));

        Vector2 Cut(float y) => Vector2.Lerp(from, to, (from.Y - y) / (from.Y - to.Y));

        Vector2 Outer(Vector2 at) => at with { X = _outward * (radius > 0 ? MathF.Sqrt(Math.Max(0, radius * radius - at.Y * at.Y)) : half.X) };

        Vertex Corner(Vector2 at)
        {
            float u = .5f + (at.X * cos - at.Y * sin) / (2 * half.X);
            float v = .5f - (at.X * sin + at.Y * cos) / (2 * half.Y);
            return new(at.X, at.Y, picture.U0 + (picture.U1 - picture.U0) * u, picture.V0 + (picture.V1 - picture.V0) * v, tint);
        }
    }
}
