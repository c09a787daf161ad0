/*
 * Shows the same tapping game in many surroundings, with one list of words for nearly all of it.
 * The at_ scenes change only the staging in which the cards appear, and the grow_ scenes are
 * closing rounds that also name a thing to grow. The reading scene stands apart: it asks for
 * missing words on pages of its own.
 */
using static Kestova.Engine.Make;
using static Kestova.Lessons.Kit;

namespace Kestova.Lessons;

// Places for answers, and things that grow with them.
public sealed partial class Demo
{
    /// <summary>
    /// The order matters, because the grow_ scenes cut their words from the front: ten[..6] ends
    /// with the cake and ten[..8] with the milk. The book and the moon appear only where the whole
    /// list is used.
    /// </summary>
    static readonly Word[] ten =
    [
        new("apple", "🍎", "This is an apple.", "It's red and sweet. What is it?"),
        new("duck", "🦆", "The duck swims on the pond.", "Who says quack?"),
        new("hat", "👒", "I have a straw hat.", "What do I put on my head?"),
        new("ball", "⚽", "Kick the ball!", "What do we kick?"),
        new("train", "🚂", "The train is fast.", "What runs on rails?"),
        new("cake", "🍰", "I like cake.", "What do we eat at a party?"),
        new("sheep", "🐑", "The sheep says baa.", "Who gives us wool?"),
        new("milk", "🥛", "Milk is white.", "What do we drink?"),
        new("book", "📗", "I read a book.", "What do we read?"),
        new("moon", "🌙", "The moon is in the sky.", "What do we see at night?"),
    ];

    public Node at_bus() => TapTheCard(ten, at: Staging.Bus);
    public Node at_washing() => TapTheCard(ten, at: Staging.WashingLine);
    public Node at_market() => TapTheCard(ten, at: Staging.Market);
    public Node at_pond() => TapTheCard(ten, at: Staging.Pond);
    public Node at_balloons() => TapTheCard(ten, at: Staging.Balloons);
    public Node at_picnic() => TapTheCard(ten, at: Staging.Picnic);
    public Node at_bubbles() => TapTheCard(ten, at: Staging.Bubbles);
    public Node at_theatre() => TapTheCard(ten, at: Staging.Theatre);
    public Node at_lanterns() => TapTheCard(ten, at: Staging.Lanterns);
    public Node at_gallery() => TapTheCard(ten, at: Staging.Gallery);
    public Node at_globes() => TapTheCard(ten, at: Staging.SnowGlobes);

    /// <summary>
    /// The word in brackets is the one to find, and the list behind it holds the other choices. On
    /// the first page Pip is given twice at the same place and size, without and with the umbrella,
    /// so that one figure can take the place of the other.
    /// </summary>
    public Node reading() => AskOnPages(Place.Street, "pip",
        ToRead("It's raining! Where's my [umbrella]?", "hat, moon", "Now only my feet are wet.", new(Place.Street, Mood.Rain), 1.3f, Friend("pip", -230, Pose.Head, 1.3f, -400), Friend("pip", -230, Pose.Hold, 1.3f, -400, "☂️")),
        ToRead("It's dark! Who has taken the [moon]?", "umbrella, hat", "There it is!", new(Place.Hills, Mood.Night), 1.3f, Friend("pip", -230, Pose.PointUp, 1.3f, -400), Pic("🌝", -200, 0, 800)));

    public Node grow_rocket() => TapTheCard(ten[..8], closing: true, Staging.Bus, Grows.Rocket);
    public Node grow_cake() => TapTheCard(ten[..6], closing: true, Staging.Picnic, Grows.Cake);
    public Node grow_castle() => TapTheCard(ten[..6], closing: true, Staging.Pond, Grows.Sandcastle);
    public Node grow_tree() => TapTheCard(ten[..8], closing: true, Staging.Balloons, Grows.Tree);
    public Node grow_house() => TapTheCard(ten[..8], closing: true, Staging.WashingLine, Grows.House);
    public Node grow_ship() => TapTheCard(ten[..6], closing: true, Staging.Bubbles, Grows.Ship);
    /// <summary>
    /// The scene is complete before On gets it, since the inner call runs first.
    /// </summary>
    public Node grow_snow() => On(Place.Snow, TapTheCard(ten[..8], closing: true, Staging.SnowGlobes, Grows.Snowman));
    public Node grow_robot() => TapTheCard(ten[..8], closing: true, Staging.Gallery, Grows.Robot);
    /// <summary>
    /// Takes all ten words and names no staging, so it plays in the default one.
    /// </summary>
    public Node grow_train() => TapTheCard(ten, closing: true, grows: Grows.Train);
}
