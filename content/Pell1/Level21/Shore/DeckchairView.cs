/*
 * Brings the player close to the deckchair, where a torch body can be picked up, and lets the
 * torch be put together inside that item. AtDeckchair wires the steps: the battery goes in first,
 * then the cap can be clicked and the finished torch appears. The two view classes supply the
 * pictures. Each picture is asked for by name, and Build or Lay places clay under the same name,
 * Named for a Detail and Apart for a Part, so a name has to change in both places.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level21;

public sealed partial class Level21Scene
{
    private void AtDeckchair()
    {
        var chair = ZoomShot(38, shore.Area(ShoreRoom.DeckChair), DeckchairView.Ground).Refuses("Pell_L21_NotTheWholeCar", ToyCar);
        chair.Area(DeckchairView.Picture).Says("Pell_L21_Chair");
        chair.Collectable(TorchBody, DeckchairView.Torch);
        var body = Container(8, TorchBody, TorchPanel.Ground);
        var load = StepsIn(35, body);
        var torch = Empties(TorchBody, body.Collectable(Torch, TorchPanel.Lit).Hidden());
        var cap = body.Part(TorchPanel.Cap);
        var inside = body.Part(TorchPanel.Battery).Hidden();
        // A separate area with the outline of the cap, hidden until the battery is in. The drop
        // shows it and the click hides it again, which keeps the two steps in order.
        var ready = body.Area("cap of the torch", TorchPanel.Cap.Area).Hidden();
        var tube = body.Part(TorchPanel.Tube);
        load.Drop(Battery, TorchPanel.Tube).Says(Line(46)).Refuses("Pell_L21_NotTheWholeCar", ToyCar).Sounds(HouseSounds.LockNotch).Plays(0.5f, clip => clip.Appear(inside, until: 0.3f)).Shows(ready);
        // The torch fades in from 0.4 to 0.7 while the tube fades out from 0.4 to 0.6, so the two
        // overlap and the towel isn't bare between them.
        load.Click(ready).Says("Pell_L21_OnlyItsCap").Sounds(HouseSounds.LampOn).Plays(0.8f, clip => clip.Shift(cap, -150, 0, until: 0.4f).Vanish(cap, 0.4f, 0.5f).Vanish(inside, 0.3f, 0.5f).Vanish(tube, 0.4f, 0.6f).Appear(torch, 0.4f, 0.7f)).Hides(ready);
    }
}

/// <summary>Somebody has sat here and painted the mountain. It's the only thing one can see.</summary>
internal sealed class DeckchairView() : ShoreView(560, 640, centimetre: 7.2f, above: 26, far: 220)
{
    /// <summary>
    /// Height of the sand. Y grows downwards, so Low - 29 lies above it.
    /// </summary>
    private const float Low = 30;

    /// <summary>
    /// Has to stay above the pictures: static initialisers run from top to bottom, and the pictures
    /// call View.
    /// </summary>
    private static readonly DeckchairView View = new();
    public static Painting Ground { get; } = View.Background("deckchair-near");
    public static Painting Picture { get; } = View.Detail("picture-on-the-deckchair");
    public static Painting Torch { get; } = View.Part("torch-at-the-deckchair");

    protected override void Build(Set set)
    {
        Beach(set, Low, 300, 190);
        set.Put(Furniture.DeckChair, -14, Low, -30, 22, scale: 0.96f);
        set.Named("picture-on-the-deckchair", Watercolours.Sheet(30, day: 1), -8, Low - 29, -14, 22, -28);
        set.Put(Finds.Cap, 44, Low, 6, -24, scale: 1.3f);
        set.Put(Finds.Soup, 48, Low, 36, scale: 1.1f);
        set.Shape(c =>        // a paint box, wide open
        {
            using var box = c.At(-56, Low, 30, 18);
            c.Block(Makings.Glaze(new(70, 74, 92)), new(0, -1.6f, 0), new(26, 3.4f, 15), 0.8f);
            // Ten pans in two rows of five. The divisions are whole, so the last four repeat the
            // first four colours, lighter by 0.3: pan 7 has colour 1 and lies at x 0, z 3.
            for (var i = 0; i < 10; i++)
                c.Block(Makings.Glaze(Watercolours.Panes[i % 6].Colour.Lit(i / 6 * 0.3f)), new(-9.6f + i % 5 * 4.8f, -3.4f, i / 5 * 6 - 3), new(4, 1, 5), 0.4f);
            // The lid tips about its lower edge: it is 14 high with its middle at -7, so it ends
            // at the pivot.
            using (c.At(0, -3, -7.6f, nod: -66))
                c.Block(Makings.Glaze(new(84, 90, 110)), new(0, -7, 0), new(26, 14, 1), 0.6f);
        });
        set.Put(Finds.Paintbrush, -36, Low - 1, 42, 0, -86, 60, 0.8f);
        set.Apart("torch-at-the-deckchair", Set.Lying(ShoreFinds.TorchBody, 64), 8, Low - 1, 38, scale: 1.3f);
    }
}

/// <summary>A tube, its cap, and nothing between them.</summary>
internal sealed class TorchPanel : ShoreTowel
{
    private static readonly TorchPanel View = new();
    public static Painting Ground { get; } = View.Background("torch-panel");
    public static Painting Lit { get; } = View.Part("torch-lit");
    public static Painting Battery { get; } = View.Part("battery-in-the-tube");
    public static Painting Cap { get; } = View.Part("cap-beside-the-tube");
    public static Painting Tube { get; } = View.Part("tube-of-the-torch");

    protected override void Lay(Set set)
    {
        set.Apart("torch-lit", Set.Lying(ShoreFinds.Torch, 90), 0, Top - 2, 4, scale: 1.7f);
        set.Apart("battery-in-the-tube", Set.Lying(ShoreFinds.Battery, 80), -21, Top - 1.4f, 4, scale: 1.2f);
        set.Apart("cap-beside-the-tube", Set.Lying(new Sculpture(ShoreFinds.Cap), 90), -38, Top - 1, 4, scale: 2);
        set.Apart("tube-of-the-torch", Set.Lying(ShoreFinds.TorchBody, 90), 10, Top - 1, 4, scale: 2);
    }
}
