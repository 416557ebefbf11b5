using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level15;

public sealed partial class Level15Scene
{
    /// <summary>Without grease it would wake the whole ship.</summary>
    private void AtIronDoor()
    {
        var (open, shut) = (library.Part(LibraryRoom.IronDoorOpen).Hidden(), library.Part(LibraryRoom.IronDoor));
        var down = library.Way("to the hold", hold, 1465, 205, 240, 540).Hidden();
        var door = ZoomShot(24, library.Area("iron door", 1465, 205, 240, 540), IronDoorView.Ground);
        var grease = StepsIn(8, door);
        var (greased, ajar) = (door.Part(IronDoorView.Greased).Hidden(), door.Part(IronDoorView.Ajar).Hidden());
        grease.Drop(GreaseGun, IronDoorView.Greased).Says(Line(22)).Refuses(Line(62), EmptyGun, Grease, Nozzle).Sounds(HouseSounds.WaterDrop)
            .Plays(2, clip => clip.Appear(greased, until: 0.5f).Appear(ajar, 1.1f, 1.7f)).Hides(door, shut).Shows(down, open).ThenCloses().Completed.Says(Line(23));
    }
}

/// <summary>Two hinges as thick as arms, orange with rust.</summary>
internal sealed class IronDoorView() : LibraryView(1610, 560, centimetre: 9.4f, above: 2, far: 260)
{
    private static readonly IronDoorView View = new();
    public static Painting Ground { get; } = View.Background("iron-door-near");
    public static Painting Greased { get; } = View.Part("greased-hinges");
    public static Painting Ajar { get; } = View.Part("iron-door-ajar");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Block(LibraryThings.RedLeather.Lit(-0.1f), new(-54, 0, -8), new(40, 110, 4), 0.6f);
            for (var i = 0; i < 12; i++)
                c.Ball(LibraryThings.Gold, new(-60 + i % 2 * 12, i * 9 - 50, -5.6f), new Vector3(1.4f, 1.4f, 0.9f));
            c.Block(Iron.Lit(-0.2f), new(-34, 0, -2), new(13, 110, 9), 1.6f);
            for (var y = -40; y <= 40; y += 20)
                c.Ball(Iron.Lit(0.1f), new(-34, y, 3), new Vector3(2, 2, 1.2f));
            c.Block(new(new(12, 14, 24), Grain.None), new(26, 0, -9), new(110, 110, 1), 0.2f);
        });
        set.Shape(c => Leaf(c, isGreased: false));
        set.Apart("greased-hinges", new(c =>
        {
            foreach (var y in new[] { -26f, 26 })
            {
                LibraryFurniture.Hinge(c, new(-25, y, 4), 1.06f);
                foreach (var (x, dy, size) in new[] { (1f, -10f, 2.6f), (-2, -3, 3.2f), (2, 4, 2.8f), (0, 11, 2.4f), (3, 15, 1.4f) })
                    c.Ball(Butter, new(-25 + x, y + dy, 9), new Vector3(size, size * 1.4f, 1.2f));
            }
        }), 0, 0, 0);
        set.Apart("iron-door-ajar", new(c =>
        {
            c.Block(new(new(12, 14, 24), Grain.None), new(27, 0, 6), new(104, 110, 1), 0.2f);
            using (c.At(-25, 0, 4, turn: -62))
            using (c.At(25, 0, -4))
                Leaf(c, isGreased: true);
        }), 0, 0, 0);
    }

    private static readonly Material Iron = new(new(112, 124, 134), Grain.Metal, 1, 0.8f, 0.2f), Butter = new(new(238, 214, 140), Grain.None, 1, 0, 0.9f);

    private static void Leaf(Clay c, bool isGreased)
    {
        c.Block(Iron, new(28, 0, 0), new(104, 108, 6), 2);
        c.Block(Iron.Lit(0.08f), new(34, 0, 3), new(84, 100, 2), 2);
        foreach (var y in new[] { -26f, 26 })
        {
            LibraryFurniture.Hinge(c, new(-25, y, 4));
            c.Block(Iron.Lit(-0.08f), new(6, y, 5), new(56, 12, 2.6f), 1.8f);
            for (var i = 0; i < 3; i++)
                c.Ball(Iron.Lit(0.16f), new(i * 17 - 8, y, 6.8f), new Vector3(2.4f, 2.4f, 1.4f));
            if (isGreased)
                c.Ball(Butter, new(-25, y, 9), new Vector3(3, 8, 1.2f));
        }
        using (c.At(34, 0, 5.6f, roll: -3, scale: 1.15f))
            c.Put(LibraryFurniture.HushSign);
    }
}
