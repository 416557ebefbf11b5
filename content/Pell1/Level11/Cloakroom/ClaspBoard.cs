using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_11;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>Two ivory knobs on a violet bag. The umbrellas in their stand tell the order.</summary>
public sealed class ClaspBoard : SolvingDesign
{
    private static readonly Painting Plate = BoardPlate.Of("clasp-board-plate", Mood.Board, p => p.Sculpt((c, plan) =>
    {
        Material leather = Material.Leather.Of(new(158, 100, 204)) with { Strength = 0.25f }, brass = ClayPlates.Gold,
            thread = Makings.Glaze(new(250, 222, 166));
        plan.Slab(c, leather, new SKRect(-60, -60, 1320, 920), -2, 1, 2);
        foreach (var y in new[] { 36f, 824 })
            c.Stitches(thread, 22, plan.At(20, y, 1.2f), plan.At(1240, y, 1.2f), 0.45f);
        foreach (var x in new[] { 70f, 1190 })
            c.Stitches(thread, 14, plan.At(x, 60, 1.2f), plan.At(x, 800, 1.2f), 0.45f);
        plan.Slab(c, brass, new SKRect(140, 70, 1120, 790), 0, 3.4f, 1.4f);
        plan.Screws(c, new SKRect(140, 70, 1120, 790), 34, 15, 3.6f);
        for (var i = 0; i < CloakroomRoom.HandlesUp.Length; i++)
            plan.Slab(c, new(new(255, 236, 202), Grain.Cloth, 1, 0.3f), Paths.Rect(PlaceOf(i).X - 56, PlaceOf(i).Y - 128, 112, 256), 2, 3.8f, 1);
        for (var i = 0; i < CloakroomRoom.HandlesUp.Length; i++)
            Frame(c, plan, brass.Lit(0.1f), Paths.Rect(PlaceOf(i).X - 60, PlaceOf(i).Y - 132, 120, 264));
    }));

    private static void Frame(Clay c, Elevation plan, Material m, SKRect r) =>
        c.Rod(m, 0.8f, 0.8f, 0, plan.At(r.Left, r.Top, 4), plan.At(r.Right, r.Top, 4), plan.At(r.Right, r.Bottom, 4), plan.At(r.Left, r.Bottom, 4), plan.At(r.Left, r.Top, 4));

    protected override void Arrange()
    {
        Put(Plate);
        var board = Field.Add<OrderBoard>();
        (board.Marker, board.Order) = (LevelManager_11.ClaspBoardSolved, [.. CloakroomRoom.HandlesUp.Select(isUp => isUp ? 1 : 0)]);
        (board.AudioManager, board.WinSound) =
            (Audio(InterfaceSounds.SwitchDown, InterfaceSounds.SwitchUp, InterfaceSounds.Refused), Use(HouseSounds.LockOpens));
        for (var i = 0; i < CloakroomRoom.HandlesUp.Length; i++)
            board.Lamps.Add(Unlit($"umbrella {i}", Umbrella(i), PlaceOf(i)));
        foreach (var (i, name) in new[] { "down", "up" }.Index())
        {
            var place = new SKPoint(470 + i * 320, 570);
            var key = Put($"knob for {name}", Knob(name, turn: i == 0 ? 180 : 0), place, takesHits: true).Object.Add<OrderKey>();
            key.Right = Unlit($"right {name}", Knobs.Halo("clasp-board-right", 210, new(150, 255, 170)), place);
            key.Wrong = Unlit($"wrong {name}", Knobs.Halo("clasp-board-wrong", 210, new(255, 70, 50)), place);
        }
    }

    private static SKPoint PlaceOf(int umbrella) => new(310 + umbrella * 160, 250);

    /// <summary>As it stands in the cloakroom.</summary>
    private static Painting Umbrella(int number) => Cutout.Piece($"clasp-board-umbrella-{number}", 120, 250,
        p => CloakroomRoom.Umbrella(p, number, new(60, 125), 1.05f), brightness: 1);

    private static Painting Knob(string name, float turn) => Cutout.Piece($"clasp-board-{name}", 230, 230, p => p.Sculpt(115, 112, (c, _) =>
    {
        using (c.At(0, 0, 0, nod: 90))
        {
            c.Turned(ClayPlates.Gold.Lit(-0.1f), "M0 0L10.6 0L10.2 -1.6L0 -1.6Z", 0.4f);
            c.Turned(Makings.Glaze(new(250, 232, 198)), "M0 -1L8.8 -1L9 -3.4L7.6 -4.6L6.8 -3.8L0 -3.8Z", 0.5f);
        }
        using (c.At(0, 0, 4, roll: turn))
            c.Cut(Makings.Glaze(new(134, 72, 176)), "M0 -5.2L4.4 0.6L1.8 0.6L1.8 5L-1.8 5L-1.8 0.6L-4.4 0.6Z", 1.8f, 0.4f);
    }), brightness: 0.95f);
}
