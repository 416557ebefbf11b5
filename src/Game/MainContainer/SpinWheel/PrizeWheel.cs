using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>A wheel with eight fields that a push sets turning. What it shows in the end is known before it starts.</summary>
public sealed class PrizeWheel : Component
{
    public const int Fields = 8;
    public const float FieldDegrees = 360f / Fields;

    private const float Seconds = 4, Turns = 5, CalmSeconds = 1, FlickDegrees = 22, FlickSeconds = 0.11f;
    private const float LampSeconds = 0.08f, RestingLampSeconds = 0.9f, Dark = 0.12f;

    private float start, end, angle, turned, lampTime;
    private int lamp;

    /// <summary>What turns, and the tongue that its pegs flick.</summary>
    public SceneObject? Wheel, Tongue;

    /// <summary>The lights around it, in their order.</summary>
    public List<Image> Lamps = [];

    [Runtime] public bool IsTurning { get; private set; }

    /// <summary>It stands still.</summary>
    public SceneEvent Stopped { get; } = new();

    /// <summary>Which field lies under the tongue once the wheel has turned by an angle and some whole turns, from 1 on.</summary>
    /// <param name="degrees">45, 90 and so on up to 360.</param>
    public static int FieldAt(int degrees) => (360 - degrees) / (int)FieldDegrees % Fields + 1;

    /// <summary>How far it has come after a share of its time: it starts softly and takes long to stop.</summary>
    public static float Course(float share) => share * share * share * (share * (share * 6 - 15) + 10);

    public void Spin(int degrees) => (start, end, turned, IsTurning) = (end % 360, -(degrees + 360 * Turns), 0, true);

    protected override void Frame()
    {
        Light();
        if (!IsTurning)
            return;
        var pegs = Pegs;
        turned = Math.Min(1, turned + Clock.Delta / (Pace.IsCalm(Host) ? CalmSeconds : Seconds));
        angle = start + (end - start) * Course(turned);
        Wheel!.LocalAngle = angle;
        if (Pegs != pegs)
            Flick();
        if (turned < 1)
            return;
        IsTurning = false;
        Stopped.Raise();
    }

    /// <summary>How many have passed the tongue; they stand between the fields.</summary>
    private int Pegs => (int)MathF.Floor(angle / FieldDegrees + 0.5f);

    private void Flick()
    {
        Host.Sound(Sounds.Tick);
        Tongue!.LocalAngle = -FlickDegrees;
        Tongue.TurnTo(0, FlickSeconds).With(Ease.OutBack);
    }

    /// <summary>The lights run while the wheel turns, and take turns while it waits.</summary>
    private void Light()
    {
        lampTime += Clock.Delta;
        if (lampTime < (IsTurning ? LampSeconds : RestingLampSeconds))
            return;
        (lampTime, lamp) = (0, lamp + 1);
        for (var i = 0; i < Lamps.Count; i++)
            Lamps[i].Opacity = (i + lamp) % (IsTurning ? 4 : 2) == 0 ? 1 : Dark;
    }
}
