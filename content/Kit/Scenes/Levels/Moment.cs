using BrindleCove.Engine;

namespace BrindleCove.Content.Kit;

/// <summary>Something happens in a level: a touch, a step, a thing that is taken. What follows from it is said here.</summary>
public readonly record struct Moment(LevelScene Level, SceneEvent Event)
{
    public Moment Calls(Action operation) => this with { Event = Event.Calls(operation) };

    public Moment Calls<T>(Action<T> operation, T argument) => this with { Event = Event.Calls(operation, argument) };

    /// <summary>Velmira says something about it.</summary>
    public Moment Says(string text) => Calls(Level.Hub.ShowAlphaText, text);

    public static implicit operator SceneEvent(Moment moment) => moment.Event;
}
