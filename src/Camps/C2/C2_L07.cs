/*
 * Describes the lesson about w to z: its cover, places, hosts, words and phrases, which Lesson
 * asks for through overridden properties. It also holds the page V6, where a word is missing from
 * each sentence, and the worm's tail drawn for it. The other pages, V2 to V8, are methods of the
 * same class and share the names defined here.
 */
namespace Kestova.Camps;

/// <summary>Bedtime at the zoo: w to z.</summary>
public sealed partial class C2_L07 : Lesson
{
    public override (string Title, string Emoji) Cover => ("Zzz at the zoo", "💤");

    /// <summary>
    /// Places and Hosts have eight entries each and go together by position: the sixth host is Mei,
    /// who also asks in V6. Add or move entries in both. Being an arrow property, it makes a new
    /// array at each reading, so a change to the result is lost.
    /// </summary>
    public override Place[] Places =>
    [
        Place.Zoo,
        Place.Zoo,
        Place.Zoo,
        Place.Zoo,
        Place.Zoo,
        Place.Bedroom,
        Place.Night,
        Place.Zoo,
    ];

    public override string[] Hosts => ["owl", "owl", "owl", "mei", "owl", "mei", "owl", "owl"];

    /// <summary>
    /// The name by which pictures of the worm are found. V2 writes the same sign out, so change it
    /// there as well.
    /// </summary>
    internal const string Worm = "🪱", Watch = "⌚";

    /// <summary>
    /// V2 asks for just these five words and also takes its wrong answers from them.
    /// </summary>
    public override Word[] Words =>
    [
        new("zoo", "zoo"),
        new("wolf", Doing(Wolf, Pose.Sit)),
        new("worm", Worm),
        new("watch", Watch),
        new("yawn", "mei yawns"),
    ];

    /// <summary>
    /// A phrase is either a text alone or a pair of text and picture.
    /// </summary>
    public override Phrase[] Phrases => ["It's a wolf.", ("Good night, zebra!", "🦓"), ("Small w, small x.", "blackboard w x")];

    // Every question has a page of its own, with the words beside it.
    public Node V6()
    {
        // In the first picture, Wolf stands before the door in the list and so is hidden behind
        // it, and the worm's tail comes before the book, so only its end looks out.
        return AskOnPages(Place.Forest, "mei",
            ToRead("Knock, knock! Who's at my door? It's a [wolf]!", "worm, yawn", "Mmm! He has a pizza for me!", new(Place.LivingRoom, Mood.Evening), 1.3f,
                AsOne(Friend(Wolf, 225, Pose.Stand, 1.2f, Feet), Pic("scenery/door", 160, 75, 680), Friend("mei", -500, Pose.Listen, 1.25f, Feet).Feels(Feeling.Surprised)),
                Pic("scenery/open door", 200, 85, 720), Friend(Wolf, 90, Pose.Hold, 1.5f, Feet, "🍕"), Friend("mei", -500, Pose.Cheer, 1.25f, Feet)),
            ToRead("Who's in Owl's book? It's a [worm]!", "watch, wolf", "It can read all night!", new(Place.Library, Mood.Night), 1.5f,
                AsOne(Friend("owl", -530, Pose.Think, 1.3f, Feet).FacingRight(), TailOfTheWorm(), Pic("📖", 110, -170, 680)),
                Friend(Worm, 110, Pose.Stand, 1.5f, -190).Floating(), Pic("👓", -54, 140, 230), Pic("📖", 110, -230, 680),
                Friend("owl", -530, Pose.Head, 1.3f, Feet).Feels(Feeling.Surprised).FacingRight()),
            ToRead("What's the time? Owl is looking at her [watch].", "yawn, worm", "Oh no! Her watch is asleep, too!", new(Place.Park, Mood.Night), 1.4f,
                Friend("owl", -230, Pose.Hold, 1.5f, Feet, "owl's watch/9").Looks(0, -8),
                Friend("owl", -600, Pose.Shrug, 1.2f, Feet).Feels(Feeling.Surprised),
                Pic("owl's watch/asleep", 70, -10, 780).Floating().Wobbles(4, .2f), Pic("💤", 370, 360, 220).Comes(.3f)),
            ToRead("I'm so tired! I have to [yawn].", "sing, run", "Aaah! Now we all have to yawn!", new(Place.Bedroom, Mood.Night), 1.5f,
                Friend("mei", -230, Pose.Hold, 1.4f, Feet, "🧸").Feels(Feeling.Tired),
                AsOne(new[] { ("bear", -700), ("fox", -340), ("owl", 300) }.Select(who => Friend(who.Item1, who.Item2, Pose.Stand, 1.1f, -330).Feels(Feeling.Tired))),
                Friend("mei", -30, Pose.Think, 1.5f, -520).Feels(Feeling.Tired)));
    }

    static Node TailOfTheWorm()
    {
        const string tail = "M 0 200 C -20 20 60 -60 130 -30 C 200 0 160 70 230 60";
        // The same line is drawn twice, 62 wide in dark pink and then 46 wide in light pink, which
        // leaves a dark edge of (62 - 46) / 2 = 8 on both sides. Both need the same place and this
        // order.
        return AsOne(Stroke(tail, 62, "#D9607F").At(130, 120), Stroke(tail, 46, "#F5A3B5").At(130, 120));
    }
}
