using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level24;

public sealed partial class Level24Scene
{
    /// <summary>He knows three notes, and waits for somebody who hums the fourth.</summary>
    private Collectable Bird(Thing far)
    {
        var view = ZoomShot(49, far, BirdOnHisPerch.Ground).Refuses("Pell_L24_Wrong_0", NightLight).Refuses("Pell_L24_NoPlaster", Plasters).Refuses("Pell_L24_NotHisSea", Jug);
        var ask = StepsIn(32, view, inOrder: true);
        var (listens, whistles, glad, polite) = (view.Part(BirdOnHisPerch.Listens), view.Part(BirdOnHisPerch.Whistles).Hidden(), view.Part(BirdOnHisPerch.Glad).Hidden(), view.Part(BirdOnHisPerch.Polite).Hidden());
        listens.Sounds(FourNotes.OnlyThree).Says(Line(40));
        view.Opened.Calls(Sound(FourNotes.OnlyThree).Play);
        var father = view.Part(BirdOnHisPerch.Father).Refuses("Pell_L24_Father_Plasters", Plasters).Hidden();
        script.afterVelmiraDadReleased.Shows(father);
        var hummed = view.Area("Father, who has hummed", BirdOnHisPerch.Father.Area).Talks().Says("Pell_L24_Fourth").Refuses("Pell_L24_Father_Plasters", Plasters).Hidden();
        var hums = view.Area("bird who has given", SKRectI.Create(480, 10, 360, 730)).Says("Pell_L24_After_2").Hidden();
        var vial = view.Part(BirdOnHisPerch.Drop).Hidden();
        var drop = view.Collectable(BirdDrop, BirdOnHisPerch.Drop).Hidden();
        ask.Click(father).Sounds(FourNotes.Whistled).Plays(3.2f, clip => clip.Hide(listens, 0.1f).Show(whistles, 0.1f).Hide(whistles, 1.6f).Show(glad, 1.6f).Hide(glad, 3).Show(polite, 3)).Hides(listens).Shows(polite, hummed).Started.Says("Pell_L24_Fourth");
        ask.Drop(Vial, SKRectI.Create(480, 120, 600, 620)).Says(Line(34)).Refuses("Pell_L24_NotHisSea", Jug).SaysFirst(Line(40)).Sounds(HouseSounds.WaterDrop).Plays(1.6f, clip => clip.Show(vial).Shift(vial, -280, 190, 0, 0).Shift(vial, 0, 0, 1, 1.5f)).Hides(vial).Shows(drop, hums);
        return drop;
    }
}

/// <summary>A bird as red as coral, and a place beside him for a tall man with a hat.</summary>
internal sealed class BirdOnHisPerch() : DenView(centimetre: 4.2f, above: 5, floor: 74)
{
    private const float X = 26, Y = 74 - WinterClay.PerchHigh, Scale = 1.15f;

    private static readonly BirdOnHisPerch View = new();
    public static Painting Ground { get; } = View.Background("bird-on-his-perch");
    public static Painting Listens { get; } = View.Part("bird-listens");
    public static Painting Whistles { get; } = View.Part("bird-whistles");
    public static Painting Glad { get; } = View.Part("bird-is-glad");
    public static Painting Polite { get; } = View.Part("bird-holds-out-a-foot");
    public static Painting Father { get; } = View.Part("father-at-the-winter-gate");
    public static Painting Drop { get; } = View.Part("drop-of-the-bird");

    protected override void Build(Set set)
    {
        Den(set, moon: 104, wide: 390);
        Crate(set, 98, 10);
        set.Put(WinterClay.Perch, X, Y + WinterClay.PerchHigh, 0, scale: 1);
        foreach (var (name, mood) in new[] { ("bird-listens", BirdMood.Listens), ("bird-whistles", BirdMood.Whistles), ("bird-is-glad", BirdMood.Glad), ("bird-holds-out-a-foot", BirdMood.Polite) })
            set.Apart(name, CoralBird.In(mood), X, Y, 0, -18, scale: Scale);
        set.Apart("father-at-the-winter-gate", Puppets.Father.In(Pose.Standing with { Look = 34, Nod = -4, Face = Feeling.Glad, LeftHand = new(-16, -104, 18) }), -78, Floor, 30, 16, scale: 0.84f);
        set.Apart("drop-of-the-bird", WinterFinds.BirdsDrop, 90, Floor - 32, 16, scale: 1.15f);
    }
}
