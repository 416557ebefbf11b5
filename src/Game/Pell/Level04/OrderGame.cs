using System.Numerics;
using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_4;

/// <summary>
/// Six orders, and a guest behind each who has no time. What belongs to a dish is touched, flies onto a plate, and goes out when the whole order
/// stands there. The first order is shown, and waits. Clip 0 is a touch, clip 1 an order that goes out, clip 2 a dish,
/// clip 3 something that nobody has ordered.
/// </summary>
public sealed class OrderGame : SmallGame
{
    private const float FlightSeconds = 0.5f, ServeSeconds = 0.6f;
    private const float RecallSeconds = 2.5f, FadeSeconds = 1;

    /// <summary>From this order on a cook is thought to know a recipe after a look at it.</summary>
    private const int FirstByHeart = 3;

    private const int DishClip = 2, WrongClip = 3;
    private const string Taught = "Mini Game Tutorial Done";

    private int current;
    private float waited, recalled;

    public OrderGame() => Marker = "MiniGame Completed";

    public List<Ingredient> Ingredients = [];
    public List<ServingPlate> Plates = [];

    /// <summary>The first one is for learning, and never runs out.</summary>
    public List<GuestOrder> Orders = [];

    /// <summary>They rise while somebody waits. Each is pinned at its foot.</summary>
    public List<Image> Steam = [];

    /// <summary>The recipes of an order fade for the first time.</summary>
    public SceneEvent Faded = new();

    /// <summary>Shows what to touch in the first order.</summary>
    public SceneObject Pointer = null!;

    private GuestOrder Order => Orders[Math.Min(current, Orders.Count - 1)];

    /// <summary>The first bar of steam is full.</summary>
    private float FadesAt => Order.Seconds / Steam.Count;

    private bool IsLesson => current == 0;

    private List<Ingredient> Picked => Ingredients.FindAll(thing => thing.IsPicked);

    internal void Touch(Ingredient thing)
    {
        if (!IsReady || Order.IsServed)
            return;
        if (thing.IsPicked)
        {
            thing.IsPicked = false;
            return;
        }
        var wanted = Picked.Append(thing).Select(other => other.Name).ToList();
        if (!Order.Dishes.Exists(dish => !dish.IsMade && wanted.TrueForAll(dish.Recipe.Contains)))
        {
            AudioManager?.StartPlayingAudio(WrongClip);
            thing.Refuse();
            return;
        }
        AudioManager?.StartPlayingAudio(0);
        thing.IsPicked = true;
        if (Order.Dishes.Find(dish => !dish.IsMade && dish.Recipe.Count == wanted.Count && dish.Recipe.TrueForAll(wanted.Contains)) is { } made)
            Prepare(made);
        ShowLesson();
    }

    /// <summary>The next dish comes onto this plate.</summary>
    internal void Touch(ServingPlate plate)
    {
        if (!IsReady || plate.Dish != "")
            return;
        AudioManager?.StartPlayingAudio(0);
        Choose(plate);
    }

    /// <summary>Whoever has forgotten a recipe looks it up, and the guest waits meanwhile.</summary>
    internal void LookUp()
    {
        if (IsReady)
            recalled = RecallSeconds;
    }

    protected override void Begin()
    {
        Clear();
        Show(Hub.HasCustomString(Taught) ? 1 : 0);
    }

    protected override void Play(float seconds)
    {
        if (IsLesson || Order.IsServed)
            return;
        var before = waited;
        waited += seconds;
        recalled = Math.Max(0, recalled - seconds);
        if (current == FirstByHeart && before < FadesAt && waited >= FadesAt)
            Faded.Raise();
        ShowSteam();
        if (waited < Order.Seconds)
            return;
        waited = 0;         // who gets one more try begins it with a patient guest
        Hurt();
    }

    private void Prepare(Dish dish)
    {
        dish.IsMade = true;
        var plate = Plates.Find(plate => plate.IsChosen && plate.Dish == "") ?? Plates.First(plate => plate.Dish == "");
        plate.Dish = dish.Name;
        foreach (var thing in Picked)
        {
            thing.IsPicked = false;
            thing.FlyTo(plate.Object.LocalPosition, FlightSeconds);
        }
        if (Plates.Find(other => other.Dish == "") is { } next)
            Choose(next);
        Later(FlightSeconds, () =>
        {
            AudioManager?.StartPlayingAudio(DishClip);
            plate.Show();
            dish.Tick.Opacity = 1;
            if (Order.Dishes.TrueForAll(other => other.IsMade))
                Later(0.25f, Serve);
        });
    }

    private void Serve()
    {
        if (Order.IsServed)
            return;
        Order.IsServed = true;
        var hatch = Order.Object.LocalPosition;
        foreach (var plate in Plates)
            plate.Leave(hatch, ServeSeconds);
        Later(ServeSeconds, () =>
        {
            Clear();
            if (IsLesson)
                Hub.AddCustomStringToSaveData(Taught);
            else
                WaveDone();
            Show(current + 1);
        });
    }

    /// <summary>An order hangs on its hook; past the last one the kitchen rests.</summary>
    private void Show(int order)
    {
        (current, waited, recalled) = (order, 0, 0);
        for (var i = 0; i < Orders.Count; i++)
            Orders[i].Object.SelfShown = i == order;
        if (order < Orders.Count)
            Order.Begin();
        Choose(Plates[0]);
        ShowSteam();
        ShowLesson();
    }

    private void Clear()
    {
        Ingredients.ForEach(thing => thing.Rest());
        Plates.ForEach(plate => plate.Clear());
    }

    private void Choose(ServingPlate plate) => Plates.ForEach(other => other.IsChosen = other == plate);

    private void ShowSteam()
    {
        var seen = current < FirstByHeart ? 1 : Math.Max(Math.Min(1, recalled / FadeSeconds), Math.Clamp(1 - (waited - FadesAt) / FadeSeconds, 0, 1));
        Order.Recipes.ForEach(part => part.Opacity = seen);
        for (var i = 0; i < Steam.Count; i++)
        {
            var share = IsLesson ? 0 : Math.Clamp(waited / Order.Seconds * Steam.Count - i, 0, 1);
            Steam[i].Object.LocalScale = new(1, Math.Max(0.001f, share));
        }
    }

    private void ShowLesson()
    {
        var next = IsLesson && !Order.IsServed ? Order.Dishes[0].Recipe.Select(name => Ingredients.Find(thing => thing.Name == name)!).FirstOrDefault(thing => !thing.IsPicked) : null;
        Pointer.SelfShown = next is not null && !Order.Dishes[0].IsMade;
        if (next is not null)
            Pointer.LocalPosition = next.Object.LocalPosition;
    }
}

/// <summary>Something for a dish.</summary>
public sealed class Ingredient : Component, IPressHandler
{
    public string Name = "";

    /// <summary>Shines while it is picked.</summary>
    public Drawable Glow = null!;

    /// <summary>Flares up when it doesn't belong to anything.</summary>
    public Drawable Wrong = null!;

    /// <summary>The same thing on its way to a plate.</summary>
    public Drawable Flyer = null!;

    internal bool IsPicked
    {
        get;
        set
        {
            field = value;
            Glow.Opacity = value ? 1 : 0;
        }
    }

    public void Pressed(PointerEvent pointer) => Object.GetAbove<OrderGame>()!.Touch(this);

    internal void Refuse()
    {
        Object.Shake(new(9, 0), 0.4f);
        Wrong.Opacity = 1;
        Wrong.FadeTo(0, 0.9f).With(Ease.InQuad);
    }

    internal void FlyTo(Vector2 place, float seconds)
    {
        Flyer.Opacity = 1;
        Flyer.Object.LocalPosition = Object.LocalPosition;
        Flyer.Object.MoveLocalTo(place, seconds).With(Ease.InOutSine).Then(() => Flyer.Opacity = 0);
    }

    internal void Rest() => (IsPicked, Flyer.Opacity) = (false, 0);
}

/// <summary>Holds one dish at a time.</summary>
public sealed class ServingPlate : Component, IPressHandler
{
    private Vector2? place;

    /// <summary>By their names.</summary>
    public List<Drawable> Dishes = [];

    public Drawable Glow = null!;

    internal string Dish = "";

    internal bool IsChosen
    {
        get;
        set
        {
            field = value;
            Glow.Opacity = value ? 1 : 0;
        }
    }

    public void Pressed(PointerEvent pointer) => Object.GetAbove<OrderGame>()!.Touch(this);

    internal void Show()
    {
        foreach (var dish in Dishes)
            dish.Opacity = dish.Object.Name == Dish ? 1 : 0;
    }

    internal void Leave(Vector2 there, float seconds)
    {
        place ??= Object.LocalPosition;
        if (Dish != "")
            Object.MoveLocalTo(there, seconds).With(Ease.InQuad);
    }

    internal void Clear()
    {
        Dish = "";
        Object.LocalPosition = place ?? Object.LocalPosition;
        Show();
    }
}

/// <summary>A slip with the dishes that a guest wants.</summary>
public sealed class GuestOrder : Component
{
    public List<Dish> Dishes = [];

    /// <summary>What is drawn below the dishes.</summary>
    public List<Drawable> Recipes = [];

    /// <summary>How long the guest waits.</summary>
    public float Seconds;

    internal bool IsServed;

    internal void Begin()
    {
        IsServed = false;
        foreach (var dish in Dishes)
            (dish.IsMade, dish.Tick.Opacity) = (false, 0);
    }
}

/// <summary>The sheet with the order. A touch brings back what has faded on it.</summary>
public sealed class OrderSlip : Component, IPressHandler
{
    public void Pressed(PointerEvent pointer) => Object.GetAbove<OrderGame>()!.LookUp();
}

public sealed class Dish
{
    public string Name = "";

    public List<string> Recipe = [];

    /// <summary>It stands on a plate.</summary>
    public Drawable Tick = null!;

    [Runtime] public bool IsMade { get; set; }
}
