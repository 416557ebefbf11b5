using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level20;

public sealed partial class Level20Scene
{
    /// <summary>A door without manners: it wants a key, and a drop of oil.</summary>
    private void AtIronDoor()
    {
        var afar = platform.Part(PlatformRoom.IronDoor);
        var intoRadio = platform.Way("into the radio room", radio, 1500, 360, 190, 460).Hidden();
        intoRadio.Clicked.Calls(script.OnGoToBG5);
        var iron = ZoomShot(26, platform.Area("iron door", PlatformRoom.IronDoor.Area), IronDoorNear.Ground);
        var unlock = StepsIn(16, iron);
        Thing[] leaf = [iron.Part(IronDoorNear.Leaf[0]), .. IronDoorNear.Leaf.Skip(1).Select(look => iron.Part(look).Hidden())];
        var (key, oil) = (iron.Part(IronDoorNear.Key).Hidden(), iron.Part(IronDoorNear.Oil).Hidden());
        unlock.Drop(DoorKey, IronDoorNear.Key).Says(Line(34)).Refuses("Pell_L20_SquareKey", SquareKey).Sounds(HouseSounds.KeyInLock).Plays(1.4f, clip => clip.Appear(key, 0, 0.2f).Turn(key, 90, 0.5f, 0.9f).At(0.8f, Sound(HouseSounds.LockOpens).Play)).Started.Calls(script.FreeTheDoor);
        unlock.Drop(OilCan, IronDoorNear.Oil).Says(Line(35)).Refuses("Pell_L20_RaspOnRust", Rasp).Sounds(HouseSounds.WaterDrop).Plays(1, clip => clip.Appear(oil, 0, 0.3f)).Started.Calls(script.FreeTheDoor);
        unlock.Automatic().Sounds(HouseSounds.DoorOpen).Plays(2.6f, clip => clip.Show(key).Show(oil).Hide(key, 1).Hide(oil, 1).Frames(leaf, 1, 1.9f)).Hides(iron, afar).Shows(intoRadio).ThenCloses();
    }
}

/// <summary>Rivets, a keyhole, and a hinge that is red with rust. Behind its window something glows.</summary>
internal sealed class IronDoorNear() : PlatformNear(1600, 480, centimetre: 8.4f, above: 2, far: 300)
{
    /// <summary>How far below the middle of the picture it stands.</summary>
    private const float Floor = 138;

    private static readonly IronDoorNear View = new();
    public static Painting Ground { get; } = View.Background("iron-door-near");
    public static Painting[] Leaf { get; } = [.. Enumerable.Range(0, 4).Select(i => View.Part($"iron-leaf-{i}"))];
    public static Painting Key { get; } = View.Part("key-in-the-iron-door");
    public static Painting Oil { get; } = View.Part("oil-on-the-hinge");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            using var there = c.At(0, Floor, -10);
            PlatformRoom.RadioRoomBehind(c);
            PlatformRoom.DoorFrame(c);
        });
        foreach (var side in AnimalParts.Sides)
            set.Shape(c =>
            {
                c.Block(PlatformClay.Black, new(side * 100, 0, -16), new(96, 130, 4), 0.4f);
                for (var row = 0; row < 9; row++)
                    foreach (var (from, to) in row % 2 == 0 ? new[] { (52f, 80f), (80, 124) } : [(52, 102), (102, 146)])
                        c.Block(PlatformClay.Tile.Lit((row * 3 + (int)from) % 5 * 0.04f - 0.08f), new(side * (from + to) / 2, row * 14 - 56, -10), new(to - from - 0.8f, 13.2f, 8), 1.8f);
            });
        for (var i = 0; i < 4; i++)
        {
            var open = i * 26;
            set.Apart($"iron-leaf-{i}", new(c =>
            {
                using (c.At(-40, 0, -4, -open))
                using (c.At(40, 0, 0))
                    c.Put(PlatformClay.IronDoor);
            }), 0, Floor, 0);
        }
        set.Apart("key-in-the-iron-door", new(c =>
        {
            using (c.At(0, 0, 0, 0, 74, 0, 0.9f))
                c.Put(PlatformFinds.DoorKey);
        }), 27, Floor - 101, 1);
        set.Apart("oil-on-the-hinge", new(c =>
        {
            Material oil = new(new(246, 200, 96), Grain.None, 1, 0, 1);
            c.Ball(oil, new(-38, -180, 2), new Vector3(5, 2.6f, 3.6f));
            foreach (var (x, low) in new[] { (-40.6f, -168f), (-38, -160), (-35.6f, -171) })
                c.Bend(oil, 1, 1.6f, 0.8f, new(x, -179, 4.6f), new(x, -174, 5.4f), new(x, low, 5));
        }), 0, Floor, 0);
    }
}
