/*
 * Wraps each decimal in a script object whose methods compute on the decimal itself. Define builds
 * the one prototype that the objects share, so it has to run before Wrap; ScriptEnv does this
 * right after it has made the engine. Methods take their receiver and argument through Read and
 * pass the result to JsValue.FromObject.
 */
using System.Globalization;
using Jint;
using Jint.Native;
using Jint.Native.Object;
using Jint.Runtime;
using Jint.Runtime.Interop;

namespace Kavora.Client;

/// <summary>
/// Coin amounts cross as exact objects with add, sub, mul, div, cmp, equals and toFixed; Decimal("0.1") makes one. A script's plain
/// arithmetic on them would go through a float.
/// </summary>
internal sealed class ScriptDecimals(ScriptEnv env)
{
    private JsObject? _prototype;

    public JsValue Wrap(Engine engine, decimal value) => new Amount(engine, value, _prototype);

    public void Define(Engine engine)
    {
        _prototype = new JsObject(engine);
        engine.SetValue("Decimal", new ClrFunction(engine, "Decimal", (_, arguments) => Wrap(engine, arguments.Length > 0 ? Read(arguments[0]) : 0)));
        Binary("add", (a, b) => a + b);
        Binary("sub", (a, b) => a - b);
        Binary("mul", (a, b) => a * b);
        Binary("div", (a, b) => a / b);
        Binary("cmp", (a, b) => a.CompareTo(b));
        Binary("equals", (a, b) => a == b);
        // Comparisons such as a < b use this double; cmp compares the exact decimals.
        Method("valueOf", (value, _) => (double)value);
        Method("toString", (value, _) => value.ToString(CultureInfo.InvariantCulture));
        Method("toJSON", (value, _) => value.ToString(CultureInfo.InvariantCulture));
        // Halves go away from zero: 2.345 with 2 digits gives "2.35" and -2.345 gives "-2.35".
        // Without an argument 2.5 gives "3". Math.Round throws for digits outside 0 to 28.
        Method("toFixed", (value, arguments) =>
        {
            int digits = arguments.Length > 0 ? (int)TypeConverter.ToNumber(arguments[0]) : 0;
            return Math.Round(value, digits, MidpointRounding.AwayFromZero)
                .ToString("F" + digits.ToString(CultureInfo.InvariantCulture), CultureInfo.InvariantCulture);
        });

        // A missing argument counts as 0: add() returns the same amount, div() throws.
        void Binary(string name, Func<decimal, decimal, object> body) =>
            Method(name, (value, arguments) => body(value, arguments.Length > 0 ? Read(arguments[0]) : 0));

        void Method(string name, Func<decimal, JsValue[], object> body) =>
            _prototype.Set(name, new ClrFunction(engine, name, (self, arguments) => JsValue.FromObject(engine, body(Read(self), arguments))));
    }

    /// <summary>
    /// Text is converted straight to decimal, so "0.1" never passes through a double.
    /// </summary>
    private decimal Read(JsValue value) => value is Amount amount ? amount.Value : (decimal)env.Convert(value.ToObject(), typeof(decimal))!;

    /// <summary>
    /// As an IObjectWrapper it also offers its decimal as Target, where ScriptDelegates looks for
    /// the object of a method call.
    /// </summary>
    private sealed class Amount : ObjectInstance, IObjectWrapper
    {
        public Amount(Engine engine, decimal value, ObjectInstance? prototype)
            : base(engine)
        {
            Value = value;
            Prototype = prototype;
        }

        public decimal Value { get; }

        public object Target => Value;

        public override object ToObject() => Value;
    }
}
