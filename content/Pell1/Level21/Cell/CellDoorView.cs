using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level21;

public sealed partial class Level21Scene
{
    private void AtCellDoor()
    {
        var toGuardroom = cell.Way("to the guardroom", guardroom, 1400, 206, 260, 570).Hidden();
        var shut = cell.Part(CellRoom.DoorShut);
        var door = ZoomShot(7, cell.Area("door", 1400, 206, 260, 570), CellDoorView.Ground).Stays().Greets(Line(11));
        var open = StepsIn(5, door, inOrder: true);
        var (gap, keyhole) = (door.Spot("gap", 300, 660, 660, 150), door.Spot("keyhole", 500, 90, 260, 300));
        var behind = door.Part(CellDoorView.KeyBehind).Says(Line(12));
        var tray = door.Part(CellDoorView.TrayInTheGap).Hidden();
        var pencil = door.Part(CellDoorView.PencilInTheKeyhole).Hidden();
        var key = door.Collectable(CellKey, CellDoorView.Key).Hidden();
        var outside = door.Part(CellDoorView.TrayOut).Hidden();
        var corner = door.Part(CellDoorView.Corner).Hidden();
        var turned = door.Part(CellDoorView.KeyInTheLock).Hidden();
        open.Drop(Tray, gap).Says(Line(8)).Refuses(Line(9), GlassPane).Refuses("Pell_L21_Wrong_1", Napkin)
            .Sounds(HouseSounds.Paper).Plays(0.8f, clip => clip.Show(outside, 0.1f).Hide(outside, 0.5f).Show(tray, 0.5f));
        open.Drop(Pencil, keyhole).Says(Line(12)).SaysFirst(Line(10))
            .Plays(1.4f, clip => clip.Appear(pencil, until: 0.2f).Shift(pencil, 0, -24, 0.3f, 0.6f).At(0.6f, Sound(HouseSounds.LockNotch).Play).Vanish(behind, 0.6f, 0.7f)
                .At(1, Sound(HouseSounds.Cloth).Play).Fade(pencil, 0, 0.9f, 1.2f).Hide(tray, 1).Show(corner, 1)).Hides(pencil);
        open.Click(corner).Sounds(HouseSounds.Cloth).Plays(0.6f, clip => clip.Hide(corner, 0.2f).Show(outside, 0.2f).Show(key, 0.2f)).Started.Says(Line(13));
        open.Drop(CellKey, keyhole).Says(Line(11)).Sounds(HouseSounds.KeyInLock).Plays(1.2f, clip => clip.Appear(turned, until: 0.2f).At(0.7f, Sound(HouseSounds.DoorOpen).Play))
            .Hides(door, shut).Shows(toGuardroom).ThenCloses(0.4f).Started.Says(Line(14));
    }
}

/// <summary>Iron down to the floor, but for two fingers. Copper light comes through, and the smell of soup.</summary>
internal sealed class CellDoorView() : CellView(1520, 640, centimetre: 8.6f, above: 4, far: 260)
{
    private static readonly Elevation Plan = new(8.6f);
    private static readonly SKPoint Keyhole = new(630, 250);

    private static readonly CellDoorView View = new();
    public static Painting Ground { get; } = View.Background("cell-door-near");
    public static Painting KeyBehind { get; } = View.Part("key-on-the-other-side");
    public static Painting TrayInTheGap { get; } = View.Part("tray-in-the-gap");
    public static Painting PencilInTheKeyhole { get; } = View.Part("pencil-in-the-keyhole");

    /// <summary>The key lies on it, out there, and has moved it a little.</summary>
    public static Painting Corner { get; } = View.Part("corner-of-the-napkin");
    public static Painting TrayOut { get; } = View.Part("tray-before-the-door");
    public static Painting Key { get; } = View.Part("key-on-the-napkin");
    public static Painting KeyInTheLock { get; } = View.Part("key-in-the-lock");

    /// <summary>Where the flags are, in centimetres below the middle.</summary>
    private const float Floor = 37;

    protected override void Build(Set set)
    {
        var iron = CellFurniture.Iron;
        set.Shape(c =>        // what is seen of the guardroom through the gap
        {
            c.Block(new(new(250, 156, 84), Grain.None) { Glow = 0.5f }, new(0, Floor - 6, -22), new(130, 14, 1), 0.2f);
            c.Block(CellFurniture.Sand.Of(new(216, 140, 92)), new(0, Floor + 2, -14), new(130, 4, 20), 0.3f);
        });
        set.Stones(CellFurniture.Sand.Lit(-0.06f), 0, Floor, 22, 190, 56, 28);
        set.Shape(c =>
        {
            Plan.Slab(c, iron, new(170, -60, 1090, 690), -3, 3, 1.4f);
            foreach (var y in new[] { 24f, 560 })
            {
                Plan.Slab(c, iron.Lit(0.12f), new(172, y, 1088, y + 92), 2, 5, 1.2f);
                for (var i = 0; i < 7; i++)
                    c.Ball(iron.Lit(0.26f), Plan.At(232 + i * 133, y + 46, 5), new System.Numerics.Vector3(2.6f, 2.6f, 1.5f));
            }
            Plan.Slab(c, Brass, new(540, 140, 720, 520), 2.4f, 4.6f, 2);
            Plan.Screws(c, new(540, 140, 720, 520), 26, 9, 4.7f);
            Plan.Disc(c, Makings.Dark, Keyhole.X, Keyhole.Y, 34, 4, 4.9f, 0.1f);
            Plan.Slab(c, Makings.Dark, new(Keyhole.X - 14, Keyhole.Y, Keyhole.X + 14, Keyhole.Y + 84), 4, 4.9f, 0.3f);
            foreach (var y in new[] { 200f, 470 })
                Plan.Disc(c, iron.Lit(0.1f), 900, y, 34, 2, 5);
            Plan.Bend(c, iron.Lit(0.3f), 17, (900, 200, 4), (900, 200, 11), (900, 260, 13), (900, 410, 13), (900, 470, 11), (900, 470, 4));        // many have pulled
            c.Blush(iron, new(150, 166, 190, 150), Plan.At(900, 335, 3), 9);
            using (Plan.From(c, 630, 450, 4.8f))
                CellFurniture.SoupBowl(c, new(0, 2, 0), 0.5f, isFull: false);
        });
        foreach (var side in AnimalParts.Sides)
            set.Shape(c =>
            {
                for (var i = 0; i < 4; i++)
                    c.Block(CellFurniture.Sand.Lit((i + side + 2) % 3 * 0.05f - 0.06f), new(side * 66, Floor - 15 - i * 31, 2), new(24 - i % 2 * 4, 30, 22), 2);
            });
        set.Shape(c =>        // somebody before her has thrown crumbs to somebody
        {
            for (var i = 0; i < 6; i++)
                c.Ball(Crust, new(26 + i * 4, Floor - 0.4f, 14 + i * 5 % 9), new System.Numerics.Vector3(1, 0.7f, 0.8f));
        });
        set.Put(Finds.Snail, -42, Floor, 22, -20, scale: 0.7f);
        set.Apart("key-on-the-other-side", new(c =>
        {
            Plan.Disc(c, Steel.Lit(-0.1f), Keyhole.X, Keyhole.Y, 20, 4, 5.1f, 0.3f);
            Plan.Slab(c, Steel.Lit(-0.2f), new(Keyhole.X - 6, Keyhole.Y + 8, Keyhole.X + 6, Keyhole.Y + 52), 4, 5, 0.3f);
        }), 0, 0, 0);
        set.Apart("tray-in-the-gap", Flat(CellFinds.Tray, 0.9f), 0, Floor - 0.6f, -17);
        set.Apart("pencil-in-the-keyhole", new(c =>
        {
            using (c.At(0, 0, 0, 14, 96, scale: 1.4f))
                c.Put(CellFinds.Pencil);
        }), 0, -20.5f, 5);
        set.Apart("tray-before-the-door", Flat(CellFinds.Tray, 0.9f), -2, Floor - 0.6f, 26, 8);
        set.Apart("key-on-the-napkin", Set.Lying(CellFinds.Key, 64), -2, Floor - 2.6f, 26, scale: 1.1f);
        set.Apart("corner-of-the-napkin", Flat(CellFinds.Tray, 0.9f), -1, Floor - 0.6f, -13, 5);
        set.Apart("key-in-the-lock", new(c =>
        {
            using (c.At(0, 0, 0, 16, 98, 14, 1.15f))
                c.Put(CellFinds.Key);
        }), 0, -20.5f, 6);
    }

    private static Sculpture Flat(Sculpture sheet, float scale) => new(c =>
    {
        using (c.At(0, 0, 0, scale: scale))
            c.Put(Set.Lying(sheet, 90));
    });
}
