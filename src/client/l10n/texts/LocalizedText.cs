/*
 * Adds position, scale, colour and outline to the language switch of the base class. The base
 * calls Place before it touches the words, then Style once they have changed or are meant to stay.
 * Both set fixed values for a language, so running them again does no harm.
 */
using System.Numerics;

namespace Kavora.Client;

/// <summary>A text that can also change its place, size and colour with the language.</summary>
public class LocalizedText(Node node) : LocalizedLabel(node)
{
    /// <summary>The number is a price, with a point instead of commas.</summary>
    public bool bReplacePrice;
    public bool bChangeFontColor;
    public Color fontColor_EN = Color.White;
    public Color fontColor_TW = Color.White;

    /// <summary>Width of an outline that only Chinese letters get.</summary>
    public float? outline;
    public bool bChangeLocalPosition;
    public Vector2 localPositionEn;
    public Vector2 localPositionTw;
    public bool bChangeScale;
    public Vector2 m_ScaleEn = Vector2.One;
    public Vector2 m_ScaleTw = Vector2.One;

    protected override string DebugTag => "[LocalizedText]";

    protected override string[] EndsOfTimers => ["DAYS", "天", "C", "即將開放"];

    /// <summary>
    /// With bReplace set, the number in the shown text is kept even if strKey is filled.
    /// </summary>
    protected override bool KeyWinsOverNumber => false;

    protected override string NoKeyError => " key not found!";

    /// <summary>
    /// For a price, "WIN 1.99" gives the value 1.99 and the template "WIN {0}"; without
    /// bReplacePrice the value would be 199, which the text does not contain.
    /// </summary>
    public override string GetChangeText(string oriText) => NumberedText.Localize(oriText, bReplacePrice, !bIsMission, template =>
        World.Log.Error($"[DEBUG] LocalizedText, GetChangeText(), Key不在字串表。 Key: {template}, path: {ObjectFinder.GetSceneObjectPath(Node)}", this));

    protected override void Place(Language language)
    {
        if (bChangeLocalPosition)
        {
            Node.LocalPosition = Of(language, localPositionEn, localPositionTw);
        }

        if (bChangeScale)
        {
            Node.Scale = Of(language, m_ScaleEn, m_ScaleTw);
        }
    }

    protected override void Style(Language language)
    {
        base.Style(language);
        if (bChangeFontColor)
        {
            text.Color = Of(language, fontColor_EN, fontColor_TW);
        }

        // Null leaves the label's edge alone; otherwise languages other than TW get 0.
        if (outline is { } edge)
        {
            text.Look = text.Look with { Edge = Of(language, 0, edge) };
        }
    }
}
