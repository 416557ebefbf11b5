/*
 * Holds the close looks into the treasury: fourteen views, each with one background and the loose
 * pieces that belong to it. A piece covers, fills or replaces something in its scene, so the order
 * below a background tells what may hide what. Rectangles are in the measure of the close-up, not
 * of the room, so the same thing has other numbers here than in its room picture. The code only
 * makes the paintings; which of them are shown together is for the caller to decide.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

// The close-ups of the treasury. Each background has its parts below it, the farthest first.
public static partial class Level12Paintings
{
    private static readonly GloveBox GloveBoxView = new();
    private static readonly BeetleLid BeetleLidView = new();
    private static readonly FirstStand FirstStandView = new();
    private static readonly SecondStand SecondStandView = new();
    private static readonly GlassCase GlassCaseView = new();
    private static readonly GeneralsHat GeneralsHatView = new();
    private static readonly ShipsLamp ShipsLampView = new();
    private static readonly Gauntlet GauntletView = new();
    /// <summary>
    /// Field and type have the same name, which C# allows; the calls below go to this instance.
    /// </summary>
    private static readonly ShowcaseView ShowcaseView = new();
    private static readonly GramophoneView GramophoneView = new();
    private static readonly PressView PressView = new();
    private static readonly ChestView ChestView = new();
    private static readonly SmallWindow SmallWindowView = new();
    private static readonly DarkroomDoor DarkroomDoorView = new();

    /// <summary>White gloves in pairs, for those who touch old things.</summary>
    public static Painting GloveBox { get; } = GloveBoxView.Background("glove-box");

    public static Painting ClothBetweenTheGloves { get; } = GloveBoxView.Part("cloth-between-the-gloves", SKRectI.Create(735, 314, 354, 276));

    /// <summary>A lacquered lid with rails, and on them a brass beetle.</summary>
    public static Painting BeetleCabinet { get; } = BeetleLidView.Background("beetle-cabinet");

    public static Painting GlassKeyOnVelvet { get; } = BeetleLidView.Part("glass-key-on-velvet", SKRectI.Create(401, 337, 457, 226));

    /// <summary>
    /// Both lids cover 183 to 1093 and 107 to 790, and the key on its velvet lies inside that.
    /// Leaving out both lids is what uncovers it.
    /// </summary>
    public static Painting LidWithBeetleAtHome { get; } = BeetleLidView.Part("lid-with-beetle-at-home", SKRectI.Create(183, 107, 910, 683));

    public static Painting LidWithRails { get; } = BeetleLidView.Part("lid-with-rails", SKRectI.Create(183, 107, 910, 683));

    /// <summary>A fork without a mirror.</summary>
    public static Painting FirstStand { get; } = FirstStandView.Background("first-stand");

    /// <summary>
    /// Reaches down to 129 + 735 = 864. Several tall pieces here end at that same line, among them
    /// the cloth, the screwdriver and the chest lids.
    /// </summary>
    public static Painting MirrorInTheFork { get; } = FirstStandView.Part("mirror-in-the-fork", SKRectI.Create(349, 129, 915, 735));

    /// <summary>Something round under a cloth.</summary>
    public static Painting SecondStand { get; } = SecondStandView.Background("second-stand");

    public static Painting MirrorKnob { get; } = SecondStandView.Part("mirror-knob", SKRectI.Create(866, 289, 166, 209));

    /// <summary>
    /// Ends at 921 on the right, while the knob runs from 866 to 1032: the cloth can hide at most
    /// the first 55 of the knob, and the rest stays in view.
    /// </summary>
    public static Painting ClothOverTheMirror { get; } = SecondStandView.Part("cloth-over-the-mirror", SKRectI.Create(357, 114, 564, 750));

    /// <summary>Shutters, velvet, glass, and a thin book.</summary>
    public static Painting GlassCase { get; } = GlassCaseView.Background("glass-case");

    public static Painting BookInTheCase { get; } = GlassCaseView.Part("book-in-the-case", SKRectI.Create(435, 201, 396, 468));

    /// <summary>
    /// Second of four layers, from the inside out: book, glass, velvet, shutters. Another order
    /// would put the velvet under the glass or the book over it.
    /// </summary>
    public static Painting GlassOfTheCase { get; } = GlassCaseView.Part("glass-of-the-case", SKRectI.Create(143, 63, 974, 634));

    /// <summary>
    /// Starts at 268, below the top of the book at 201, and hangs down to 736, which is 39 below
    /// the glass.
    /// </summary>
    public static Painting VelvetOverTheBook { get; } = GlassCaseView.Part("velvet-over-the-book", SKRectI.Create(176, 268, 923, 468));

    /// <summary>
    /// Lies just within the glass, 3 in from the left, top and right and 4 from the bottom, so a
    /// rim of glass can show around the shutters.
    /// </summary>
    public static Painting ShuttersOfTheCase { get; } = GlassCaseView.Part("shutters-of-the-case", SKRectI.Create(146, 66, 968, 627));

    /// <summary>A general in a paper hat.</summary>
    public static Painting GeneralsHat { get; } = GeneralsHatView.Background("generals-hat");

    public static Painting KeyUnderTheHat { get; } = GeneralsHatView.Part("key-under-the-hat", SKRectI.Create(914, 333, 175, 157));

    /// <summary>A lamp from a ship.</summary>
    public static Painting ShipsLamp { get; } = ShipsLampView.Background("ships-lamp");

    public static Painting OilBesideTheLamp { get; } = ShipsLampView.Part("oil-beside-the-lamp", SKRectI.Create(767, 381, 314, 445));

    /// <summary>He holds a screwdriver as if it were a sword.</summary>
    public static Painting Gauntlet { get; } = GauntletView.Background("gauntlet");

    public static Painting ScrewdriverInTheGauntlet { get; } = GauntletView.Part("screwdriver-in-the-gauntlet", SKRectI.Create(622, 84, 213, 780));

    /// <summary>A crown of paste, and two lamps that make it look like gold.</summary>
    public static Painting CrownOfPaste { get; } = ShowcaseView.Background("crown-of-paste");

    public static Painting LongLampInTheShowcase { get; } = ShowcaseView.Part("long-lamp-in-the-showcase", SKRectI.Create(801, 313, 380, 112));

    /// <summary>
    /// Lamps are separate parts here, with a gap from 725 to 801 between them, so either can be
    /// shown alone. The room has whole pictures of the showcase instead, and a change to a lamp has
    /// to be made in both.
    /// </summary>
    public static Painting RoundLampInTheShowcase { get; } = ShowcaseView.Part("round-lamp-in-the-showcase", SKRectI.Create(530, 58, 195, 271));

    /// <summary>A gramophone without a horn.</summary>
    public static Painting GramophoneFromNear { get; } = GramophoneView.Background("gramophone-from-near");

    /// <summary>
    /// The top is -4, above the zero line, so the rectangle must not be taken as lying inside the
    /// scene; it ends at -4 + 868 = 864.
    /// </summary>
    public static Painting GramophoneFromWithin { get; } = GramophoneView.Part("gramophone-from-within", SKRectI.Create(114, -4, 1031, 868));

    public static Painting CrankInTheGramophone { get; } = GramophoneView.Part("crank-in-the-gramophone", SKRectI.Create(762, 415, 228, 185));

    /// <summary>
    /// Listed after the inside and the crank because it closes over them: the crank, 762 to 990 and
    /// 415 to 600, lies wholly under its rectangle.
    /// </summary>
    public static Painting GramophoneLid { get; } = GramophoneView.Part("gramophone-lid", SKRectI.Create(108, 251, 1059, 613));

    /// <summary>A press with a square hole in its head.</summary>
    public static Painting BookPress { get; } = PressView.Background("book-press");

    public static Painting BarInThePress { get; } = PressView.Part("bar-in-the-press", SKRectI.Create(288, 50, 685, 80));

    public static Painting PlateFromTheBook { get; } = PressView.Part("plate-from-the-book", SKRectI.Create(377, 645, 521, 211));

    /// <summary>Iron bands, straw, and a lock that asks for animals.</summary>
    public static Painting Chest { get; } = ChestView.Background("chest");

    public static Painting ChestLidOpen { get; } = ChestView.Part("chest-lid-open", SKRectI.Create(122, 95, 1027, 769));

    public static Painting ColdLampOnStraw { get; } = ChestView.Part("cold-lamp-on-straw", SKRectI.Create(326, 106, 608, 608));

    /// <summary>
    /// Same left, right and lower edges as the open lid, but the top is at 278 instead of 95, so
    /// opening adds 183 above.
    /// </summary>
    public static Painting ChestLidShut { get; } = ChestView.Part("chest-lid-shut", SKRectI.Create(122, 278, 1027, 586));

    /// <summary>
    /// Lies within the shut lid and is listed after it; drawn earlier, the wheels would be covered.
    /// </summary>
    public static Painting ChestWheelsAsFound { get; } = ChestView.Part("chest-wheels-as-found", SKRectI.Create(420, 480, 420, 264));

    /// <summary>Frosted glass, a gap as wide as an arm, and blackness.</summary>
    public static Painting SmallWindow { get; } = SmallWindowView.Background("small-window");

    public static Painting LightInTheGap { get; } = SmallWindowView.Part("light-in-the-gap", SKRectI.Create(416, 106, 428, 628));

    /// <summary>
    /// Begins at the same left edge as the light, 416, and lies inside it, so the light has to be
    /// laid down first.
    /// </summary>
    public static Painting DarkroomKeyOnItsNail { get; } = SmallWindowView.Part("darkroom-key-on-its-nail", SKRectI.Create(416, 251, 160, 240));

    public static Painting PoleInTheGap { get; } = SmallWindowView.Part("pole-in-the-gap", SKRectI.Create(585, 271, 409, 579));

    /// <summary>
    /// Overlaps the tip of the pole by 37 across (585 to 622) and 30 down (271 to 301). Pole and
    /// hook have to move together, or the joint comes apart.
    /// </summary>
    public static Painting HookOnThePole { get; } = SmallWindowView.Part("hook-on-the-pole", SKRectI.Create(538, 160, 84, 141));

    /// <summary>
    /// A square of 390 with its middle at 460 across and 620 down; it also covers part of the key
    /// and of the pole, and so comes last.
    /// </summary>
    public static Painting LampAtTheGap { get; } = SmallWindowView.Part("lamp-at-the-gap", SKRectI.Create(265, 425, 390, 390));

    /// <summary>A door without a handle.</summary>
    public static Painting DarkroomDoor { get; } = DarkroomDoorView.Background("darkroom-door");

    public static Painting KnockerInFelt { get; } = DarkroomDoorView.Part("knocker-in-felt", SKRectI.Create(500, 470, 260, 240));

    /// <summary>
    /// Starts at 800, 40 to the right of the knocker's edge at 760, so neither can hide the other.
    /// </summary>
    public static Painting KeyInTheDarkroomDoor { get; } = DarkroomDoorView.Part("key-in-the-darkroom-door", SKRectI.Create(800, 460, 170, 200));
}
