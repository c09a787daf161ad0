/*
 * Covers the way of a new version from its offer to the installed folder, and the evening
 * reminder. The tests of the download and the reminder give the world a FamilyDesk, which keeps
 * what was installed and which notes were sent, and use stage.Gate as the service that delivers
 * packages and growth data. The install test works with Versions alone, on real zip files in a
 * temporary folder.
 */
using System.IO.Compression;
using System.Security.Cryptography;
using Kestova.App;
using Kestova.Desktop;
using static Kestova.Tests.App.AppStage;

namespace Kestova.Tests.App;

/// <summary>Newer versions and reminders.</summary>
public class UpdateTests
{
    [Fact]
    public void Only_a_package_that_its_maker_signed_is_installed()
    {
        using var maker = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        var package = RandomNumberGenerator.GetBytes(50_000);
        var desk = new FamilyDesk();
        using var stage = new AppStage();
        stage.World.Desk = desk;
        // The app gets only the public half of a key made for this test, so a package passes only
        // with a signature by maker.
        stage.World.Set(AppConfig.Current with { UpdateKey = Convert.ToBase64String(maker.ExportSubjectPublicKeyInfo()) });
        Store.storeId = "0";
        DataManager.Settings.Set("latestAppVersion", "2-0-1");
        PopupManager.Instance.AddAlertPopup(EPOPUP.EnforceUpgrade_Alert, "");
        stage.Run(1);
        Assert.Equal("2.0.1", stage["EnforceUpgrade_Alert/card/content"].Get<Label>()!.Text);

        Try();
        // A proper signature by the right key, but over the package and one more byte, so it must
        // be refused. The Try before it found nothing on offer at all.
        Offer(package, maker.SignData([.. package, 1], HashAlgorithmName.SHA256, DSASignatureFormat.Rfc3279DerSequence));
        Try();
        Assert.Null(desk.Installed);

        Offer(package, maker.SignData(package, HashAlgorithmName.SHA256, DSASignatureFormat.Rfc3279DerSequence));
        stage.Tap("upgradeButton");
        stage.Wait(() => DataManager.Settings.Text("downloadProgress") == "100", "the end of the download");
        Assert.Equal(package, desk.Installed);
        stage.Run(2);
        Assert.True(desk.HasQuit);

        // The signature is served under the package's name with .sig behind it.
        void Offer(byte[] bytes, byte[] signature) => (stage.Gate.Pictures["kestova201.apk"], stage.Gate.Pictures["kestova201.apk.sig"]) = (bytes, signature);

        // It fails, says so, and can be tried again.
        void Try()
        {
            stage.Tap("upgradeButton");
            Assert.NotNull(stage.Find("progressButton"));
            stage.Wait(() => UIManager.Instance.toastView.Text == MESSAGES.downloadApkError, "the bad news");
            stage.Wait(() => stage.Find("upgradeButton") is not null, "another chance");
            UIManager.Instance.toastView.HideToast();
        }
    }

    /// <summary>
    /// An empty name, one with a path in it and one with a dot must be stopped before an address is
    /// built or a download begins.
    /// </summary>
    [Theory, InlineData(""), InlineData("../201"), InlineData("2.0")]
    public void A_version_that_is_no_name_is_never_asked_for(string version)
    {
        using var stage = new AppStage();
        UpdateManager.Instance.StartUpdate(version);
        Assert.Equal(("", ""), (UpdateManager.Instance.apkUrl, DataManager.Settings.Text("downloadProgress")));
    }

    [Fact]
    public void A_package_takes_its_place_when_it_is_whole_and_newer()
    {
        var folder = Directory.CreateTempSubdirectory("kestova-versions").FullName;
        var package = Path.Combine(folder, "kestova201.apk");
        File.WriteAllText(package, "no package");
        Assert.False(Versions.Install(folder, package));
        // Any program's version will do.
        Assert.False(Install(typeof(AppShell).Assembly.Location));
        // After the two refusals a folder ending in "new" may remain, but none that could be taken
        // for an installed version.
        Assert.DoesNotContain(Directory.GetDirectories(Path.Combine(folder, "program")), place => !place.EndsWith("new"));
        var newer = typeof(FactAttribute).Assembly;
        Assert.True(Install(newer.Location));
        Assert.True(File.Exists(Path.Combine(folder, "program", $"{newer.GetName().Version}", "kestova.dll")));
        Directory.Delete(folder, recursive: true);

        bool Install(string program)
        {
            // Creating a zip fails when the file exists. The using block below must close it
            // before Install reads it, as the directory of a zip is written last.
            File.Delete(package);
            using (var zip = ZipFile.Open(package, ZipArchiveMode.Create))
            {
                zip.CreateEntryFromFile(program, "kestova.dll");
                zip.CreateEntryFromFile(program, OperatingSystem.IsWindows() ? "kestova.exe" : "kestova");
            }
            return Versions.Install(folder, package);
        }
    }

    [Fact]
    public void A_family_is_reminded_in_the_evening_when_its_child_has_not_learnt()
    {
        using var stage = new AppStage();
        var desk = new FamilyDesk();
        stage.World.Desk = desk;
        var now = new DateTime(2026, 12, 31, 18, 59, 0);
        // The clock reads the variable at each call, so At moves the time simply by assigning to
        // it.
        NotificationManager.Instance.Clock = () => now;
        stage.SignIn();
        At(31, 18);
        Assert.Empty(desk.Notes);
        At(31, 19, asks: true);
        stage.Wait(() => desk.Notes.Count == 1, "a reminder");
        At(31, 23);
        Assert.Single(desk.Notes);

        // Whoever has learnt, puts it off or wants none is left alone.
        Store.LearnBeginTime = stage.World.Time - 300;
        Assert.True(stage.Do(Store.SaveLearnTime).Success);
        Store.EndLearning();
        At(32, 19, asks: true);
        At(33, 18);
        // With the growth data emptied and the service failing, it is the cancelled alarm that
        // keeps 19 o'clock quiet on this day.
        stage.Gate.Spoiled["getGrowthData"] = _ => new("", 500);
        Store.GData = new();
        User.CancelTodayStudyAlarm();
        At(33, 19);
        Assert.Single(desk.Notes);
        User.SetEverydayAlarmMode(false);
        At(34, 19);
        Assert.Single(desk.Notes);
        User.SetEverydayAlarmMode(true);
        // A machine that slept over the time says nothing in the morning, and is in time on that evening.
        At(36, 8);
        Assert.Single(desk.Notes);
        At(36, 19, asks: true);
        stage.Wait(() => desk.Notes.Count == 2, "another reminder");

        // When it is time, the app asks the service itself whether the child has learnt, and the answer takes a while.
        void At(int day, int hour, bool asks = false)
        {
            // Days run past the end of the month: 32 is 1 January and 36 is 5 January. The count
            // is taken before the clock moves, as the question may already come during Run.
            var asked = stage.Gate.Count("getGrowthData");
            now = new DateTime(2026, 12, 1, hour, 0, 1).AddDays(day - 1);
            stage.Run(12);
            if (asks) stage.Wait(() => stage.Gate.Count("getGrowthData") > asked, "a question to the service");
            stage.Do(User.LoadGrowthData);
            stage.Run(1);
        }
    }
}
