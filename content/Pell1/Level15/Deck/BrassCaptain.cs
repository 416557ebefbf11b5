using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using Pell_Common.Pell_Level_15;

namespace BrindleCove.Content.Pell1.Level15;

public sealed partial class Level15Scene
{
    private Thing cap = null!;

    /// <summary>He has nodded four times.</summary>
    private Moment answered;

    /// <summary>Each time he is asked he nods one digit: once, twice, twice, once. After the fourth he shakes his head.</summary>
    private void AtBrassCaptain()
    {
        var captain = ZoomShot(8, deck.Area(DeckRoom.CaptainPlace).AlsoTouchedAt(DeckRoom.Captain.Area), CaptainView.Ground).Greets(Line(9)).Refuses("Pell_L15_OnDuty");
        var (upright, nods) = (captain.Part(CaptainView.Upright), captain.Part(CaptainView.Nods).Hidden());
        var (left, right) = (captain.Part(CaptainView.LooksLeft).Hidden(), captain.Part(CaptainView.LooksRight).Hidden());
        cap = captain.Area("cap", CaptainView.Upright.Area);

        var answers = captain.Group("his answers").Object;
        var animator = answers.Add<Animator>();
        var clue = answers.Add<ClueInSteps>();
        foreach (var (i, digit) in NodLock.Code.Index())
        {
            var (times, isLast) = (digit - '0', i == NodLock.Code.Length - 1);
            var nodded = 0.1f + times * 0.5f;
            clue.Clips.Add($"digit {i}");
            var clip = animator.Clip($"digit {i}", nodded + (isLast ? 2 : 0));
            for (var time = 0.1f; time < nodded; time += 0.5f)
                clip.At(time, Sound(ShipSounds.Spring).Play).Hide(upright, time).Show(nods, time).Hide(nods, time + 0.24f).Show(upright, time + 0.24f);
            if (!isLast)
                continue;
            for (var (turn, time) = (0, nodded + 1); turn < 4; turn++, time += 0.22f)
                clip.Hide(turn == 0 ? upright : turn % 2 == 0 ? right : left, time).Show(turn % 2 == 0 ? left : right, time);
            clip.Hide(right, nodded + 1.88f).Show(upright, nodded + 1.88f);
        }
        cap.Clicked.Calls(clue.GoOn);
        answered = new(this, clue.Told.Calls(script.BG_3_Solving_27_Clue_Completed));
        clue.Ended.Calls(Hub.ShowAlphaText, Line(10));
    }
}

/// <summary>He keeps watch on the sill, wet to the nose. Somebody has put a tea cosy over his mug.</summary>
internal sealed class CaptainView() : DeckView(520, 470, centimetre: 9.4f, above: 5, far: 240)
{
    private const float Sill = 35;

    private static readonly CaptainView View = new();
    public static Painting Ground { get; } = View.Background("captain-view");
    public static Painting Upright { get; } = View.Part("captain-upright");
    public static Painting Nods { get; } = View.Part("captain-nods");
    public static Painting LooksLeft { get; } = View.Part("captain-looks-left");
    public static Painting LooksRight { get; } = View.Part("captain-looks-right");

    protected override void Build(Set set)
    {
        set.Reach = 6;          // his shadow doesn't fall on a lit window
        set.Shape(c =>
        {
            c.Block(DeckThings.Slate, new(0, -22, -32), new(112, 120, 6), 3);
            c.Block(DeckThings.WarmLight, new(0, -22, -30), new(98, 106, 4), 2);
            c.Rod(DeckThings.Slate, 2.4f, 2.4f, 0, new(0, -70, -27), new(0, 30, -27));
            c.Rod(DeckThings.Slate, 2.4f, 2.4f, 0, new(-50, -26, -27), new(50, -26, -27));
            foreach (var side in new[] { -1, 1 })
                c.Block(DeckThings.White, new(side * 82, -22, -34), new(52, 150, 8), 2);
        });
        set.Boards(Material.Oak.Lit(0.05f), 0, Sill, -6, 132, 44, 5, 3);
        set.Put(DeckThings.CaptainsCoat, -4, Sill, 0, 6, scale: 1.12f);
        set.Put(DeckThings.Cosy, 34, Sill, 0, 20);
        set.Put(Finds.Compass, -40, Sill, 4, 20, scale: 1.3f);
        foreach (var (name, turn, nod) in new[] { ("captain-upright", 0, 0), ("captain-nods", 0, 24), ("captain-looks-left", -34, 0), ("captain-looks-right", 34, 0) })
            set.Apart(name, new(c =>
            {
                using (c.At(0, -34, 0, turn, nod))
                using (c.At(0, 34, 0))
                    c.Put(DeckThings.CaptainsHead);
            }), -4, Sill, 0, 6, scale: 1.12f);
    }
}
