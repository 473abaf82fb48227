/*
 * Drives a number from one value to another over time and reports each step to a callback. The
 * shorter LerpValue overloads end in the one that takes samples, which starts a timed run in
 * ExeMethod and keeps the end value and callbacks in LerpingDic under that run's key. Both a
 * natural end and an early stop pass through Stop, which removes the entry; only the natural end
 * asks it for the end value and the done callback.
 */
using System.Globalization;

namespace Kavora.Client;

/// <summary>Runs a number along a sampled curve. Each run has a key by which it can be stopped, also as a timed run of <see cref="ExeMethod"/>.</summary>
public static class LerpMethod
{
    private static readonly Dictionary<string, LerpValues> LerpingDic = [];

    public static string LerpValue(float duration, float fromValue, float toValue, Action<float>? result) =>
        LerpValue(duration, fromValue, toValue, CurveMethod.EaseInOut, result, null, "");

    public static string LerpValue(
        float duration, float fromValue, float toValue, CurveMethod lerpMethod, Action<float>? result, Action? doneCallback, string stopKey) =>
        LerpValue(duration, fromValue, toValue, CurveValue.GetValue(lerpMethod), result, doneCallback, stopKey);

    /// <summary>Ends the run of the stop key first. Gives the new run's key.</summary>
    public static string LerpValue(
        float duration, float fromValue, float toValue, float[] curveValue, Action<float>? result, Action? doneCallback, string stopKey)
    {
        Stop(stopKey);
        if (result is null)
        {
            // The old run has been stopped by now, but no new one starts and doneCallback is not
            // called.
            return "";
        }

        // Declared before the call because the lambda captures the variable: when the run ends
        // later, it reads the key that CountTime gave.
        string key = "";
        key = ExeMethod.CountTime(duration, Step, () => Stop(key, setToCompleteValue: true, exeDoneCallback: true));
        if (!LerpingDic.TryAdd(key, new LerpValues(toValue, result, doneCallback)))
        {
            App.World.Log.Error("LerpingDic contains same Key : " + key);
        }

        return key;

        // A duration of 0 counts as the end of the curve, which avoids a division by zero. From 10
        // to 20, a sample of .8 gives 18.
        void Step(float time) =>
            result(FixNumber(fromValue + Sample(curveValue, duration > 0 ? time / duration : 1) * (toValue - fromValue)));
    }

    public static void Stop(string? key) => Stop(key, setToCompleteValue: false, exeDoneCallback: false);

    public static void Stop(string? key, bool setToCompleteValue, bool exeDoneCallback)
    {
        if (string.IsNullOrEmpty(key))
        {
            return;
        }

        ExeMethod.Stop(key);
        // The entry goes before the callbacks run, so one that stops the same key again finds
        // nothing and cannot repeat them. Keys of plain timed runs have no entry and end here.
        if (!LerpingDic.Remove(key, out var values))
        {
            return;
        }

        if (setToCompleteValue)
        {
            values.Callback(values.ToValue);
        }

        if (exeDoneCallback)
        {
            values.DoneCallback?.Invoke();
        }
    }

    /// <summary>Takes the noise of binary fractions off: seven digits stay.</summary>
    public static float FixNumber(float value) => ParseValueToFloat(value.ToString("G7", CultureInfo.InvariantCulture));

    /// <summary>
    /// Empty text gives 0 silently, unreadable text gives 0 with an error. Group commas are not
    /// accepted, so "1,000" is unreadable.
    /// </summary>
    public static float ParseValueToFloat(string? text)
    {
        if (string.IsNullOrEmpty(text))
        {
            return 0;
        }

        if (float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out float value))
        {
            return value;
        }

        App.World.Log.Error("Parse Float Failure : " + text);
        return 0;
    }

    /// <summary>The last sample is reached before the end and held from there on.</summary>
    private static float Sample(float[] curve, float part)
    {
        if (curve.Length == 0)
        {
            return part;
        }

        // With samples 0, .4, .8, 1 a part of .6 gives at = 2.4, so the result is .8 + .2 * .4 =
        // .88. From .75 on both indices are 3, and the last sample holds.
        float at = curve.Length * part;
        int first = Math.Min((int)at, curve.Length - 1);
        int second = Math.Min(first + 1, curve.Length - 1);
        return curve[first] + (curve[second] - curve[first]) * (at - first);
    }

    private sealed record LerpValues(float ToValue, Action<float> Callback, Action? DoneCallback);
}
