using static Kestova.Lessons.Scenic;

namespace Kestova.Camps;

// Bear wants pancakes, and with each word Owl gets one page further.
public sealed partial class C11_L20
{
    public Node V6()
    {
        // The words lie on the table, in a row before the screen.
        static IEnumerable<IPiece?> AtTable(params IEnumerable<IPiece?> there) => [new Node("behind") { Position = new(0, 35), Scale = new(.92f), With = { there } }, TableEdge(-175).Sized(1.12f)];
        static Node Behind(string who, float x, Pose pose, float size = 1.5f) => Friend(who, x, pose, size, -560).Floating();
        static Node Stack(float x, int count, float size = 330, float y = -255) => AsOne(Enumerable.Range(0, count).Select(i => Pic("🥞", x, y + size * .38f + i * size * .36f, size).Floating()));
        static Node Blue(string word, float y = 40) => AsOne(Text(word, 150, 0, y, 700, color: "#1C62F2", weight: 800), Box(0, y - 74, 630, 14, 7, "#1C62F2"));
        var quiz = MissingWords.Ask(new NamedHere(), Place.Kitchen,
            new("Bear wants pancakes! Who knows how? Find the word [internet].", "internet", "website, password", "The internet knows a million pancakes!", new(Place.Kitchen), found => AtTable(
            [
                Behind("owl", -640, found ? Pose.Cheer : Pose.Point).FacingRight(), Laptop(60, 115, 900, Pic(Internet, 0, 8, 620)),
                .. found ? Enumerable.Range(1, 2).Select(i => Stack(440 + i * 230, 6 - i, 270).Comes(i * .3f)) : [],
            ])),
            new("Where are the best pancakes? Bear starts to [search].", "search", "link, stranger", "Search for pancakes, and here they come!", new(Place.Kitchen, Mood.Evening), found => AtTable(
            [
                Behind("bear", -620, found ? Pose.Cheer : Pose.Point, 1.35f).FacingRight(),
                Laptop(100, 90, 820, Box(0, 90, 660, 150, 70, Color.White, "#E9F4FF").Edged(10, "#5C8FD8"), Text("pancakes", 100, -50, 90, 460, weight: 800), Pic(Search, 240, 90, 150), Pic("🥞", 0, -100, 210)),
                .. found ? Enumerable.Range(0, 3).Select(i => Pic("🥞", 100, -10, 210).Floating().Moves(-290, -160 + i * 112, .1f + i * .25f, .4f).Grows(1.5f, .1f + i * .25f, .4f)) : [],
            ])),
            new("A blue word! Touch it, and the next page opens. It's a [link].", "link", "private, stranger", "Oh! This link leads to a hungry penguin.", new(Place.LivingRoom, Mood.Evening), found => AtTable(
            [
                Laptop(60, 115, 900, found ? Group("page", 0, 0, 846, 513, new Mask { Radius = 18 }, Landscape(new(Place.Snow), .7f)) : AsOne(Blue("pancakes"), Pic("👆🏻", 130, -130, 260).Floating())),
                found ? Friend("🐧", 60, Pose.Hold, 1.05f, -245, "🥞").Feels(Feeling.Yummy).Comes(.1f) : null,
                Friend("owl", -680, found ? Pose.Mouth : Pose.Point, 1.25f).FacingRight(),
            ])),
            new("A title, a picture and a recipe: Owl reads a whole [website].", "website", "internet, password", "The website says: throw it high!", new(Place.Kitchen), found => AtTable(
            [
                Laptop(170, 115, 900, Text("Pancakes", 120, 0, 165, 700, color: "#2B63B8", weight: 800), Pic("🥞", -190, -60, 330), AsOne(Enumerable.Range(0, 4).Select(i => Box(180 - i % 2 * 30, 40 - i * 62, 330 - i % 2 * 60, 26, 13, "#9FB4CF")))),
                Friend("owl", -560, found ? Pose.Shoulders : Pose.Point, 1.4f).FacingRight(), found ? Pic("🥞", -20, 10, 270).Floating().Moves(-560, 385, .1f, .6f) : null,
            ])),
            new("Only Bear knows these six stars. They're his [password].", "password", "search, link", "Don't look, Owl! A password is a secret.", new(Place.Bedroom, Mood.Night), found => AtTable(
            [
                Behind("bear", -690, found ? Pose.Hush : Pose.Think, 1.2f), Behind("owl", 440, found ? Pose.Eyes : Pose.Stand, 1.3f),
                Laptop(-140, 60, 740, found ? Stack(0, 2, 300, -190) : Pic(Password, 0, 0, 420)),
            ])),
            new("Who's that? Bear has never met him. He's a [stranger].", "stranger", "website, internet", "Click! A stranger gets no pancakes.", new(Place.LivingRoom, Mood.Night), found => AtTable(
            [
                Laptop(120, 115, 900, found ? Box(0, 0, 846, 513, 18, "#2A3042") : Group("", 0, 0, 846, 513, new Mask { Radius = 18 }, Carl(0, Pose.Beg, .74f, -275))),
                found ? Stack(200, 4, 360) : null,
                found ? Friend("bear", -480, Pose.Eat, 1.3f, holds: "🥞").FacingRight().Feels(Feeling.Yummy) : Friend("bear", -600, Pose.Refuse, 1.2f).FacingRight(),
            ])),
            new("Bear's own recipe! Nobody may read it. It's [private].", "private", "internet, search", "It's private, Owl. But you may eat it!", new(Place.Kitchen, Mood.Evening), found => AtTable(
            [
                Friend("bear", -480, Pose.Hold, 1.45f, holds: Private),
                found ? Stack(30, 4, 340) : null,
                found ? Friend("owl", 400, Pose.Eat, 1.25f, holds: "🥞").Feels(Feeling.Yummy) : Friend("owl", 230, Pose.Hold, 1.3f, holds: Search),
            ])));
        foreach (var page in quiz.Get<PlaceByPlace>()!.targetObjs)
            foreach (var (i, home) in page.Children.Where(child => child.Name.StartsWith("home of ")).Index()) (home.Position, home.Scale) = (new(-480 + i * 480, -318), new(1.1f));
        return quiz.WithPictures([.. Words.Select(word => (word.Text, word.Picture))], .66f);
    }
}
