/*
 * Builds a listening game in which two players say in what order they play, and the child then
 * taps their instruments in that order. Two tables carry it: `instruments` has the eight things
 * that can be tapped, and `pages` has seven rounds with their talk, answers and scenes. Names in
 * `pages` become positions in `instruments`, while the problems, talk, scenes and offers put on
 * `part` are matched by page number. So the order of rows is data in both tables. The fields of
 * `part` are filled first, and then the same nodes go into the scene.
 */
namespace Kestova.Camps;

// Two play, and then the lamps go out. Only their instruments stand in the light, and whoever's is touched comes back and plays.
public sealed partial class C7_L07
{
    /// <summary>
    /// Rounds 0 and 4 have an empty Answer and empty Offers: somebody just talks there. In the
    /// other rounds both names of the Answer must also stand in Offers, or the right thing could
    /// not be tapped.
    /// </summary>
    public Node V3()
    {
        const float foot = -320;
        static Node Plays(string who, Pose pose, float size, Sprite? holds = null) => Friend(who, 0, pose, size, 0, holds).Bobs(0, 60, .05f, .3f);
        (string Name, Sprite Picture, Node Played)[] instruments =
        [
            ("drum", TheDrum, Plays("bear", Pose.Drum, 1)),
            ("guitar", "🎸", Plays("fox", Pose.PlayTheGuitar, 1.15f)),
            ("violin", "🎻", Plays("mei", Pose.PlayTheViolin, 1.15f)),
            ("piano", Piano, Plays("owl", Pose.PlayThePiano, 1.1f)),
            ("trumpet", "🎺", Plays("rabbit", Pose.PlayTheTrumpet, 1.05f).FacingRight()),
            ("banjo", Banjo, Plays("zarir", Pose.PlayTheGuitar, 1.15f, Banjo)),
            ("maracas", Maracas, Plays("mouse", Pose.Carry, 1.3f, Maracas).Wobbles(8, .5f).Wobbles(8, 1.2f)),
            ("accordion", Accordion, Plays("panda", Pose.Carry, 1.15f, Accordion).Wobbles(5, .5f).Wobbles(5, 1.2f)),
        ];
        (string Line, string Answer, string Offers, string Reply, string Wrong, (string Who, string Line)[] Before, Place Place, Node[] Seen)[] pages =
        [
            ("First one plays, and then the next one.", "", "", "", "", [("owl", "Good evening! Open your ears.")], Place.Theatre,
                [OnStage("owl", -230, Pose.Bow, 1.35f), Pic("music-stand", 360, -70, 640)]),
            ("First Bear's drum, and then Mei's violin!", "drum,violin", "trumpet,violin,drum", "Boom, and la, la, la!", "Boom came first.",
                [("bear", "First I play my drum. Boom!"), ("mei", "Then I play my violin.")], Place.Street,
                [OnStage("bear", -360, Pose.Drum), OnStage("mei", 360).Does(Pose.PlayTheViolin, 2.4f)]),
            ("First Fox's guitar, and then my piano!", "guitar,piano", "piano,drum,guitar", "The moon is listening, too.", "Fox is always first.",
                [("fox", "First you hear my guitar."), ("owl", "Then you hear my piano.")], Place.Hills,
                [Pic("🌝", 60, 260, 330), OnStage("fox", -430, Pose.PlayTheGuitar), OnStage("owl", 400).Does(Pose.PlayThePiano, 2.4f)]),
            ("First shake the maracas, and then pull the accordion!", "maracas,accordion", "violin,accordion,maracas", "Shake, shake, honk!", "First comes chick-a-chick.",
                [("mouse", "First I shake my maracas."), ("panda", "Then I pull and push.")], Place.Beach,
                [OnStage("mouse", -360, Pose.Carry, 1.5f, Maracas).Wobbles(8, .2f).Wobbles(8, .9f), OnStage("panda", 360, Pose.Carry, 1.3f, Accordion)]),
            ("Now you only hear us once!", "", "", "", "", [("zarir", "That's too easy.")], Place.Circus,
                [Headstand()]),
            ("Who was first, and who was last?", "trumpet,banjo", "trumpet,drum,banjo", "You can't trick these ears.", "Toot came first.",
                [("rabbit", "I'm first!"), ("tune@tuba:C5:0.2 E5:0.2 G5:0.2 C6:0.6", "Toot, toot!"), ("zarir", "And I'm last."), ("tune@ukulele:C5:0.2 E5:0.2 G5:0.2 E5:0.2 C5:0.5", "Plink, plonk!")], Place.Circus,
                [OnStage("rabbit", -360, Pose.Cheer).Does(Pose.PlayTheTrumpet, 1.2f).Does(Pose.Listen, 3.4f), OnStage("zarir", 360, Pose.Listen).Leaves(3.4f), OnStage("zarir", 360, Pose.PlayTheGuitar, 1.3f, Banjo).AtIt().Appears(3.4f)]),
            ("First the violin, and then the drum!", "violin,drum", "drum,violin,accordion", "Shh … and boom!", "The drum must wait.",
                [("mei", "Wait, Bear! The violin is first."), ("bear", "And then … boom!")], Place.Garden,
                [OnStage("mei", -360, Pose.PlayTheViolin), OnStage("bear", 360, Pose.Hush).Does(Pose.Drum, 2.4f)]),
        ];
        // Gives the row of a name: "drum" is 0 and "violin" is 2. A name that is not in the table
        // gives -1 without any error, so spelling must match exactly.
        int Of(string name) => Array.FindIndex(instruments, i => i.Name == name);
        var part = new C7_L07_V3 { needRepeatQuizQuestion = true, wrongSign = WrongSign(240) };
        part.problems = [.. pages.Select(p =>
        {
            // "drum,violin" becomes "0,2". The empty answer has to be kept apart, because
            // splitting "" still gives one empty name, and that would turn into "-1".
            var question = Ask(p.Line, p.Answer == "" ? "" : string.Join(',', p.Answer.Split(',').Select(Of)), p.Wrong == "" ? null : p.Wrong);
            return p.Reply == "" ? question : question.Reply(p.Reply);
        })];
        // Replaces round 4 by number, after the whole list is made. If a round is put in before
        // it, this 4 must move along.
        part.problems[4] = "zarir".Asks(pages[4].Line, "");
        // Lines of one round share its `idx`, so round 5 gives four entries with 5. A speaker that
        // starts with "tune" is itself the clip; otherwise the clip is made from the line and the
        // voice.
        part.introContents = [.. pages.SelectMany((p, i) => p.Before.Select(said => new IntroContents
        {
            idx = i,
            content = said.Line,
            clip = said.Who.StartsWith("tune") ? said.Who : Spoken(said.Line, said.Who),
        }))];
        part.itemsList = [.. pages.Select(p => View(p.Place, Mood.Evening, 1.3f, p.Seen)).Select((page, i) => i == 0 ? page : Later(page))];
        // The index handed to ClickItem is the row in `instruments`, the same number that Of puts
        // into answers and offers. Sorting or filtering here would break that match.
        part.btnsList = [.. instruments.Select((instrument, i) =>
        {
            var waits = Pic(instrument.Picture, 0, 0, 430);
            // The group's middle is at -320 + 205 = -115, and the player is let down by 205 again,
            // so the feet come back to `foot`. `waits` is used twice, as the picture and as what
            // Instead refers to, so it must be one node.
            return Group(instrument.Name, 0, foot + 205, 440, 460, new Shape { Color = Color.Clear }, waits, Later("right", AsOne(new Instead { of = waits }, AsOne(instrument.Played).At(0, -205)))).Calls(part.ClickItem, i);
        })];
        // Three of them stand there at a time.
        part.offers = [.. pages.Select(p => p.Offers.Split(',', StringSplitOptions.RemoveEmptyEntries).Select(Of).ToArray())];
        // Reads `part.btnsList`, which must be filled by now. The landscape shifts by -250 on even
        // rounds and by 250 on odd ones.
        part.btnPanel = Later(AsOne(
            WithEachQuestion(pages.Select((p, i) => Landscape(new(p.Place, Mood.Night), 1.6f, i % 2 * 500 - 250, 56))),
            AsOne(SideBySide(3, 612).Select(x => Spotlight(x, 590))),
            AsOne(part.btnsList).Sized(1.25f)));
        return On(Place.Park, Scene(part,
        [
            .. part.itemsList,
            part.btnPanel,
            part.wrongSign,
        ])).In(Mood.Evening);

        // His feet are put at 300, and the half turn lets him hang down from there to the shadow
        // at -407.
        static Node Headstand() => AsOne(Oval(0, -407, 460, 50, "#2A143040"), Friend("zarir", 0, Pose.Cheer, 1.3f, 300).Turned(180));

        static Node OnStage(string who, float x, Pose pose = Pose.Stand, float size = 1.3f, Sprite? holds = null) => Friend(who, x, pose, size, -420, holds);
    }
}
