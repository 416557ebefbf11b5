using System.Numerics;
using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace BrindleCove.Game.KeepersHut;

/// <summary>Gulls come for the keeper's supper, each wave a larger flock. One that gets through takes a sandwich along.</summary>
public sealed class HungryGulls : SmallGame
{
    private const float Apart = 1.1f;
    private const int Smallest = 2;

    public List<Gull> Gulls = [];

    public SceneObject? Supper;

    /// <summary>One for each heart.</summary>
    public List<Drawable> Sandwiches = [];

    protected override void Begin()
    {
        Gulls.ForEach(gull => gull.Rest());
        Send();
    }

    protected override void Play(float seconds)
    {
        foreach (var gull in Gulls)
            if (gull.Fly(seconds, Supper!.LocalPosition))
                Hurt();
        if (!Gulls.Exists(gull => gull.IsHungry || gull.Object.SelfShown))
        {
            WaveDone();
            Send();
        }
    }

    protected override void Changed()
    {
        for (var i = 0; i < Sandwiches.Count; i++)
            Sandwiches[i].Opacity = i < HeartsLeft ? 1 : 0;
    }

    private void Send()
    {
        for (var i = 0; i < Smallest + Wave && i < Gulls.Count; i++)
        {
            var gull = Gulls[i];
            gull.IsHungry = true;
            Later(i * Apart, gull.SetOut);
        }
    }
}

/// <summary>A touch sends it away.</summary>
public sealed class Gull : Component, IPressHandler
{
    private const float WaySeconds = 3.4f, HomeSeconds = 0.7f, FlapsASecond = 2.2f, Height = 26;

    private float way, flap;

    /// <summary>Where it sets out.</summary>
    public Vector2 Nest;

    /// <summary>It will come, or is on its way to the supper.</summary>
    [Runtime] public bool IsHungry { get; internal set; }

    public void Pressed(PointerEvent pointer)
    {
        if (Object.GetAbove<HungryGulls>()!.IsReady)
            IsHungry = false;
    }

    internal void Rest()
    {
        (way, IsHungry) = (0, false);
        Object.Hide();
    }

    internal void SetOut() => Object.Show();

    /// <summary>True when it has got there.</summary>
    internal bool Fly(float seconds, Vector2 supper)
    {
        if (!Object.SelfShown)
            return false;
        way += IsHungry ? seconds / WaySeconds : -seconds / HomeSeconds;
        flap += seconds * FlapsASecond;
        Object.LocalPosition = Vector2.Lerp(Nest, supper, way) + new Vector2(0, Height * MathF.Sin(flap * MathF.Tau / 2));
        Object.LocalScale = new(Nest.X < supper.X ? 1 : -1, 0.86f + 0.14f * MathF.Sin(flap * MathF.Tau));
        var hasArrived = IsHungry && way >= 1;
        if (hasArrived)
            IsHungry = false;
        if (way <= 0)
            Rest();
        return hasArrived;
    }
}
