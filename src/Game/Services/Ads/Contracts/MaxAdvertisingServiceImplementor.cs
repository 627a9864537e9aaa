namespace Brakkel.Services.Ads;

public class MaxAdvertisingServiceImplementor() : AbsentAdvertisingService("max");
