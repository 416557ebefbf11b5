using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level19;

public sealed partial class Level19Scene
{
    /// <summary>Its brake lets go, and it knows where it belongs.</summary>
    private void AtTrolley()
    {
        var toWorkshop = washroom.Way("to the workshop", workshop, 1500, 250, 226, 490).Hidden();
        toWorkshop.Clicked.Calls(script.ComeToWorkshop);
        var (before, parked) = (washroom.Part(WashRoom.Trolley), washroom.Framed("its place").Part(WashRoom.Parked).Hidden());
        var trolley = ZoomShot(42, washroom.Area("laundry trolley", 1480, 400, 270, 370), LaundryTrolley.Ground);
        var (brake, free) = (trolley.Part(LaundryTrolley.Brake), trolley.Part(LaundryTrolley.Free).Hidden());
        var rolls = washroom.Group("it rolls").Object.Add<Animator>();
        var (right, up) = (WashRoom.Trolley.Area.MidX - WashRoom.Parked.Area.MidX, WashRoom.Parked.Area.Bottom - WashRoom.Trolley.Area.Bottom);
        const float closed = 1.3f;        // it waits until the player sees the room
        rolls.Clip("parks", closed + 2.8f).Shift(parked, right, up, 0, 0).Shift(parked, 14, -4, closed, closed + 1.9f, Ease.InOutSine).Turn(parked, 3, closed + 1.8f, closed + 2).Turn(parked, 0, closed + 2, closed + 2.4f)
            .Shift(parked, 0, 0, closed + 1.9f, closed + 2.6f, Ease.InOutSine);
        var step = StepsIn(39, trolley).Click(brake).ByHand().Sounds(WashroomSounds.Rolls).Hides(trolley, before).Shows(toWorkshop, parked).Plays(0.8f, clip => clip.Hide(brake, 0).Show(free, 0)).ThenCloses();
        step.Completed.Calls(rolls.Play, "parks");
        step.Completed.Says(Line(33));
    }
}

/// <summary>Towels like a mountain, on four small wheels. One of them smiles, and has a brake.</summary>
internal sealed class LaundryTrolley() : WashroomNear(1612, 560, centimetre: 8, above: 9, far: 230)
{
    private const float Floor = 46;

    private static readonly LaundryTrolley View = new();
    public static Painting Ground { get; } = View.Background("laundry-trolley");
    public static Painting Brake { get; } = View.Part("brake-with-a-smile");
    public static Painting Free { get; } = View.Part("brake-laughs");

    private static Sculpture Face(bool laughs) => new(c =>
    {
        c.Ring(Makings.Dark, default, 9.2f, 2.5f);
        c.Ball(WashroomClay.Steel.Lit(0.1f), default, new Vector3(8.4f, 8.4f, 3));
        c.Ball(Makings.Glaze(new(244, 192, 76)), new(0, 0, 1), new Vector3(7, 7, 3));
        foreach (var side in AnimalParts.Sides)
            c.Ball(AnimalParts.Black, new(side * 2.5f, -1.8f, 3.7f), new Vector3(0.9f, 1.4f, 0.6f));
        if (laughs)
            c.Ball(AnimalParts.Black, new(0, 2.4f, 3.5f), new Vector3(2.8f, 2, 0.8f));
        else
            c.Rod(AnimalParts.Black, 0.5f, 0.5f, 0, AnimalParts.Flow(new(-3.4f, 1.4f, 3.5f), new(-2, 3.4f, 3.5f), new(2, 3.4f, 3.5f), new(3.4f, 1.4f, 3.5f)));
        using var pedal = c.At(6, -7, 4, roll: laughs ? -34 : 0);
        c.Rod(WashroomClay.Steel, 1.3f, 1.3f, 0, default, new(12, 0, 0));
        c.Block(WashroomClay.Red, new(16, 0, 1), new(13, 3, 9), 1);
        for (var i = 0; i < 4; i++)
            c.Block(Makings.Dark, new(11.6f + i * 3, -1.4f, 1), new(1.4f, 1, 8), 0.3f);
    });

    protected override void Build(Set set)
    {
        set.Stones(WashroomClay.White with { IsMatt = true }, 0, Floor, 0, 190, 130, 26);
        set.Shape(c =>
        {
            foreach (var (x, z) in new[] { (-30f, 14f), (44, 14), (-30, -34), (44, -34) })
            {
                using (c.At(x, Floor - 9, z))
                {
                    c.Ring(Makings.Dark, default, 6.8f, 2.6f);
                    c.Ball(WashroomClay.Steel, default, new Vector3(3.6f, 3.6f, 2));
                }
                foreach (var side in AnimalParts.Sides)
                    c.Rod(WashroomClay.Steel, 1.1f, 1.1f, 0, new(x, Floor - 9, z + side * 3.4f), new(x + 2, Floor - 21, z + side * 2));
            }
            c.Block(WashroomClay.Steel, new(8, Floor - 23, -10), new(106, 5, 62), 1.8f);
            c.Block(Carpentry.Cloth(104, 172, 156), new(8, Floor - 44, -10), new(100, 38, 56), 8);
            c.Rod(WashroomClay.Steel, 2.2f, 2.2f, 0, new(-46, Floor - 22, 20), new(-46, Floor - 62, 20), new(62, Floor - 62, 20), new(62, Floor - 22, 20));
            using (c.At(8, 0, -10, scale: 1.1f))
                WashroomClay.Mountain(c, (Floor - 60) / 1.1f);
        });
        set.Put(Set.Lying(new Sculpture(c => c.Sock(Carpentry.Cloth(70, 100, 150), Carpentry.Cloth(238, 190, 84))), -60), -60, Floor, 6);
        set.Apart("brake-with-a-smile", Face(laughs: false), -30, Floor - 12, 24);
        set.Apart("brake-laughs", Face(laughs: true), -30, Floor - 12, 24);
    }
}
