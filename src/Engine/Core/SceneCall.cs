using System.Reflection;

namespace BrindleCove.Engine;

/// <summary>One call of a scene event: a public operation of a component, with at most one fixed argument.</summary>
public sealed class SceneCall
{
    private readonly Action invoke;

    public SceneCall(Component target, MethodInfo method, object? argument, bool hasArgument)
    {
        Target = target;
        Method = method;
        Argument = argument;
        HasArgument = hasArgument;
        invoke = hasArgument
            ? Bind(target, method, argument)
            : method.CreateDelegate<Action>(target);
    }

    public Component Target { get; }
    public MethodInfo Method { get; }
    public object? Argument { get; }
    public bool HasArgument { get; }

    /// <summary>Calls the operation, also on a component that is off; a destroyed one is passed over.</summary>
    public void Invoke()
    {
        if (Target.IsDestroyed)
            return;
        if (Target.Object.Scene is { } scene)
            scene.Host.Call(invoke);
        else
            invoke();
    }

    private static Action Bind(Component target, MethodInfo method, object? argument) =>
        (Action)typeof(SceneCall)
            .GetMethod(nameof(BindTyped), BindingFlags.NonPublic | BindingFlags.Static)!
            .MakeGenericMethod(method.GetParameters()[0].ParameterType)
            .Invoke(null, [target, method, argument])!;

    private static Action BindTyped<T>(Component target, MethodInfo method, T argument)
    {
        var operation = method.CreateDelegate<Action<T>>(target);
        return () => operation(argument);
    }
}
