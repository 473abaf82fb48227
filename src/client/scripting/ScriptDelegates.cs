/*
 * Carries functions across the border in both directions. ToDelegate wraps a script function in a
 * typed delegate whose body runs ScriptEnv.From, Call and To. ToFunction wraps a delegate or a
 * group of methods in a script function, and those calls go through Invoke, which converts
 * arguments, fills out parameters and unwraps errors. The weak tables remember the pairs, so that
 * what crosses and comes back is the same function or delegate again.
 */
using System.Collections.Concurrent;
using System.Linq.Expressions;
using System.Reflection;
using System.Runtime.CompilerServices;
using System.Runtime.ExceptionServices;
using Jint;
using Jint.Native;
using Jint.Native.Function;
using Jint.Native.Object;
using Jint.Runtime;
using Jint.Runtime.Interop;

namespace Kavora.Client;

/// <summary>
/// Turns script functions into typed delegates and back. One function gives one delegate a type, so that what was added can be removed
/// again.
/// </summary>
internal sealed class ScriptDelegates(ScriptEnv env)
{
    /// <summary>
    /// Shared by all environments, so a factory takes its environment as an argument and captures
    /// none.
    /// </summary>
    private static readonly ConcurrentDictionary<Type, Func<ScriptEnv, JsValue, Delegate>> Factories = new();

    /// <summary>
    /// Weak by key, because each delegate refers back to its function; in an ordinary dictionary
    /// that pair would stay alive as long as the table.
    /// </summary>
    private readonly ConditionalWeakTable<Function, Dictionary<Type, Delegate>> _delegates = [];
    private readonly ConditionalWeakTable<Delegate, Function> _functions = [];
    private readonly ConditionalWeakTable<Function, Delegate> _hostDelegates = [];

    public Delegate ToDelegate(Function function, Type type)
    {
        // A function that stands for a client delegate gives that delegate back instead of a
        // wrapper around a wrapper, provided that the wanted type fits it.
        if (_hostDelegates.TryGetValue(function, out var host) && type.IsInstanceOfType(host))
        {
            return host;
        }

        var known = _delegates.GetOrCreateValue(function);
        if (!known.TryGetValue(type, out var made))
        {
            known[type] = made = Factories.GetOrAdd(type, Factory)(env, function);
            // Lets ToFunction return the script's own function when the client hands this delegate
            // back.
            _functions.Add(made, function);
        }

        return made;
    }

    public Function ToFunction(Delegate callback) => _functions.GetValue(callback, made =>
    {
        var parameters = made.GetType().GetMethod("Invoke")!.GetParameters();
        // DynamicInvoke wraps errors in TargetInvocationException just as MethodInfo.Invoke does;
        // the catch clauses of Invoke rely on that.
        var function = new ClrFunction(env.Engine, made.Method.Name, (_, arguments) => Invoke(made.DynamicInvoke, parameters, arguments));
        _hostDelegates.Add(function, made);
        return function;
    });

    /// <summary>Calls the first of a method's forms that has room for the arguments, also for an object that takes what is handed out.</summary>
    public Function ToFunction(MethodInfo[] forms)
    {
        var known = forms.Select(form => (Method: form, Parameters: form.GetParameters())).OrderBy(form => form.Parameters.Length).ToArray();
        return new ClrFunction(env.Engine, forms[0].Name, (self, arguments) =>
        {
            // With forms of 1 and 3 parameters, a call with 2 arguments takes the one with 3. A
            // call with 4 fits none, takes the longest and loses its last argument. Forms of equal
            // length keep their given order, so the first one wins.
            var (method, parameters) = known.FirstOrDefault(form => form.Parameters.Length >= arguments.Length, known[^1]);
            return Invoke(values => method.Invoke((self as IObjectWrapper)?.Target, values), parameters, arguments);
        });
    }

    private JsValue Invoke(Func<object?[], object?> call, ParameterInfo[] parameters, JsValue[] arguments)
    {
        // Slots that stay null are missing, null, undefined or out arguments. Reflection turns
        // null into the default of a value type, so an omitted "int n = 5" arrives as 0, not 5.
        object?[] values = new object?[parameters.Length];
        for (int i = 0; i < values.Length && i < arguments.Length; i++)
        {
            if (!parameters[i].IsOut && !arguments[i].IsNull() && !arguments[i].IsUndefined())
            {
                object? value = arguments[i].ToObject();
                values[i] = parameters[i].ParameterType.IsInstanceOfType(value) ? value : env.Convert(value, parameters[i].ParameterType);
            }
        }

        try
        {
            object? result = call(values);
            for (int i = 0; i < values.Length && i < arguments.Length; i++)
            {
                // A script passes an object for an out parameter and finds the result in its
                // "value" after the call: const h = {}; f(h); h.value.
                if (parameters[i].IsOut && arguments[i] is ObjectInstance holder)
                {
                    holder.Set("value", JsValue.FromObject(env.Engine, values[i]));
                }
            }

            return JsValue.FromObject(env.Engine, result);
        }
        catch (TargetInvocationException error) when (error.InnerException is JavaScriptException script)
        {
            // Thrown anew with the same error value, so a script's catch gets the very object that
            // the inner script threw.
            throw new JavaScriptException(script.Error);
        }
        catch (TargetInvocationException error)
        {
            // Throws the real error with its own stack trace kept.
            ExceptionDispatchInfo.Throw(error.InnerException ?? error);
            // Not reached, but the compiler does not take the call above for the end of the
            // method.
            throw;
        }
    }

    /// <summary>Compiled once a delegate type: convert the arguments, call the function, convert the result.</summary>
    private static Func<ScriptEnv, JsValue, Delegate> Factory(Type type)
    {
        // For Func<int, bool> the result is (env, function) => (int a) =>
        // env.To<bool>(env.Call(function, new JsValue[] { env.From<int>(a) })).
        var signature = type.GetMethod("Invoke")!;
        var env = Expression.Parameter(typeof(ScriptEnv));
        var function = Expression.Parameter(typeof(JsValue));
        var parameters = signature.GetParameters().Select(parameter => Expression.Parameter(parameter.ParameterType, parameter.Name)).ToArray();
        var arguments = parameters.Select(parameter => Expression.Call(env, Method(nameof(ScriptEnv.From)).MakeGenericMethod(parameter.Type), parameter));
        Expression call = Expression.Call(env, Method(nameof(ScriptEnv.Call)), function, Expression.NewArrayInit(typeof(JsValue), arguments));
        // A void delegate accepts a body of any type and drops its value, so only the others need
        // To.
        if (signature.ReturnType != typeof(void))
        {
            call = Expression.Call(env, Method(nameof(ScriptEnv.To)).MakeGenericMethod(signature.ReturnType), call);
        }

        var typed = Expression.Convert(Expression.Lambda(type, call, parameters), typeof(Delegate));
        return Expression.Lambda<Func<ScriptEnv, JsValue, Delegate>>(typed, env, function).Compile();
    }

    /// <summary>
    /// Looks for internal instance methods by name alone: a second internal overload of From, Call
    /// or To would make GetMethod throw.
    /// </summary>
    private static MethodInfo Method(string name) => typeof(ScriptEnv).GetMethod(name, BindingFlags.NonPublic | BindingFlags.Instance)!;
}
