using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Pell_Common;

namespace BrindleCove.Content.Kit;

/// <summary>A crowded picture in which things are to be found, group by group.</summary>
public sealed class Search : Place
{
    private const float Cell = 108, CellStep = 122;

    /// <summary>Where a long list ends, so that the lantern covers none of it.</summary>
    private const float BesideLantern = 1782, Middle = 960;

    private const float FindSize = 100, FindStep = 110;

    private readonly SceneObject list, finds;

    /// <param name="finds">Where all things lie in the end.</param>
    internal Search(LevelScene level, SceneObject picture, SceneObject list, SceneObject finds, HiddenGameManager manager) : base(level, picture) =>
        (this.list, this.finds, Manager) = (list, finds, manager);

    public HiddenGameManager Manager { get; }

    public Moment Completed => new(Level, Manager.OnCompleted);

    /// <summary>Things that are searched for at the same time.</summary>
    /// <param name="things">Each where it was painted, as the list shows it, and with the marker that remembers it.</param>
    public void Group(params (Painting Part, Painting Icon, string Marker)[] things)
    {
        var group = new HiddenGameSplits();
        foreach (var (part, icon, marker) in things)
        {
            var thing = Part(part);
            thing.Clicked.Calls(Manager.OnHiddenObjectSplitCollected, group.HiddenGameObjectIndex.Count).Calls(Level.Hub.AddCustomStringToSaveData, marker);
            group.HiddenGameObjectIndex.Add(Manager.HiddenGameObjects.Count);
            Manager.HiddenGameObjects.Add(ListThing(thing.Object, Level.Take(icon), marker));
            Manager.HiddenGameObjects[^1].Whole = part.Whole is { } whole ? Part(whole).Hidden().Object : null;
            AddHint(thing);
        }
        Manager.HiddenGameSplits.Add(group);
        Manager.MaxCount = Manager.HiddenGameObjects.Count;
        var width = Manager.MaxCount * CellStep + 26;
        LayFinds();
        list.At(Side.Bottom, Math.Clamp(BesideLantern - Middle - width / 2, width / 2 - Middle + 12, 0), 14, width, Cell + 26);
    }

    /// <summary>The same for things by their names in the place.</summary>
    public void Group(CrowdedPlace place, params (string Name, string Marker)[] things) =>
        Group([.. things.Select(thing => (place.Find(thing.Name), place.Icon(thing.Name), thing.Marker))]);

    /// <summary>The list says what each thing is called.</summary>
    /// <param name="texts">What their keys have in common; a number from 0 follows, in the order of the groups.</param>
    public void Named(string texts)
    {
        foreach (var (i, thing) in Manager.HiddenGameObjects.Index())
        {
            thing.AlphaSlotObject!.Require<Image>().TakesHits = true;
            thing.AlphaSlotObject.Add<Tip>().Text = texts + i;
        }
    }

    /// <summary>The list doesn't show the thing but says something about it, in a few short words.</summary>
    public void Riddle(string thing, string text)
    {
        var wanted = Manager.HiddenGameObjects.Find(one => one.HiddenGameObject!.Name == thing)!.AlphaSlotObject!;
        (wanted.Get<Image>()!.Picture, wanted.Get<Image>()!.Colour) = (null, Colour.Clear);
        wanted.Write(text, TextStyles.YoungHand.At(30).Centred().Shrinking(0.45f), Palette.Paper100).Object.Localized();
        wanted.Box!.Stretch(8);
        wanted.Get<Image>()!.TakesHits = true;
        wanted.GetOrAdd<Tip>().Text = text;          // large, for whom the small note is too small
    }

    /// <summary>Something lies over the whole thing, wherever that is. A touch pulls it aside.</summary>
    /// <param name="cover">Larger than the thing.</param>
    public void Covers(string thing, Painting cover)
    {
        var wanted = Manager.HiddenGameObjects.Find(one => one.HiddenGameObject!.Name == thing)!.HiddenGameObject!;
        var over = wanted.AddChild($"{cover.Name} over it");
        over.AddBox().Size = new(cover.Width, cover.Height);
        over.Add<Image>().Picture = Level.Take(cover);
        var pulled = wanted.Add<Animator>();
        pulled.Clip("pulled aside", 0.7f).Turn(over, 24, 0, 0.6f, Ease.InOutSine).Shift(over, 210, 60, 0, 0.6f, Ease.InOutSine).Fade(over, 0, 0.3f, 0.6f).Hide(over, 0.6f);
        new Thing(this, over).Sounds(HouseSounds.Cloth).Clicked.Calls(pulled.Play, "pulled aside");
    }

    /// <summary>Who has finished the level before and plays it again finds everything in another place.</summary>
    /// <param name="place">The same place, for its second visit.</param>
    public void NextTime(CrowdedPlace place)
    {
        var other = Group("how it lies next time").Hidden();
        Manager.GroundNextTime = other.Part(place.Background(Object.Name)).Object;
        foreach (var thing in Manager.HiddenGameObjects)
        {
            var there = place.Find(thing.HiddenGameObject!.Name);
            (thing.NextTime, thing.WholeNextTime) = (other.Part(there).Object, other.Part(there.Whole!).Object);
        }
    }

    private HiddenGameObjects ListThing(SceneObject thing, Picture icon, string marker)
    {
        var cell = list.Surface(Skins.Slot).At(Side.Start, 20 + Manager.HiddenGameObjects.Count * CellStep, 0, Cell, Cell).Object;
        var wanted = cell.Thing(icon).Filling(14);
        wanted.Opacity = 0.9f;
        var found = cell.AddChild("found");
        found.AddBox().Stretch();
        found.Hide();
        found.Thing(icon).Filling(14);
        finds.Thing(icon);
        found.Surface(Skins.Badge, Palette.Sage).At(Side.BottomEnd, -4, -4, 36, 36).Object.Symbol(Signs.Tick).Filling(8);
        return new() { HiddenGameObject = thing, AlphaSlotObject = wanted.Object, SlotGameObject = found, Marker = marker };
    }

    /// <summary>In two rows.</summary>
    private void LayFinds()
    {
        var first = (finds.Children.Count + 1) / 2;
        foreach (var (i, thing) in finds.Children.Index())
        {
            var (row, place, inRow) = i < first ? (0, i, first) : (1, i - first, finds.Children.Count - first);
            thing.At(Side.Top, (place - (inRow - 1) / 2f) * FindStep, row * FindStep, FindSize, FindSize);
        }
    }

    private void AddHint(Thing thing)
    {
        var hints = Manager.BaseHiddenGameHintManager!.HintClueObjects;
        hints.Add(new() { Name = thing.Object.Name, UniqueID = hints.Count, Button = thing.Button, HintType = HintType.DirectCollect, IsLast = true, OrderIDs = [hints.Count] });
    }
}
